import { Either } from '../../core/either/either';
import { sleep } from '../../core/time/sleep';
import { Park } from '../records/park';
import { Position } from '../records/position';
import { NearbyPark, WalkingDistance } from '../records/walking-distance';
import { metresBetween } from '../records/metres-between';

const REACH_M = 550;
/** Whoever asks waits for all the ways; one that is slow to come must not hold up the others. */
const LONGEST_WAIT_MS = 4000;

/** Where the way on foot isn't known in time, the straight one stands in, without points to draw. */
function straightWalk(totalDistance: number): WalkingDistance {
  const nowhere = { lat: -1, lng: -1 };
  return { totalDistance, path: { bounds: { northeast: nowhere, southwest: nowhere }, steps: [nowhere] } };
}

/** The parks that can be reached on foot, the shortest walk first. Asks the way only from those close by. */
export async function nearbyParks(
  parks: readonly Park[],
  destination: Position,
  askTheWay: (from: Position) => Promise<Either<unknown, WalkingDistance>>,
): Promise<readonly NearbyPark[]> {
  const inReach = parks
    .filter(({ showInTheMap }) => showInTheMap)
    .map(({ id, position }) => ({ id, position, straightDistance: metresBetween(position, destination) }))
    .filter(({ straightDistance }) => straightDistance < REACH_M);

  const withWalks = await Promise.all(
    inReach.map(async (park) => {
      const walk = await Promise.race([askTheWay(park.position), sleep(LONGEST_WAIT_MS)]);
      const walkingDistance = walk?.isRight() ? walk.extract() : straightWalk(park.straightDistance);
      return { ...park, walkingDistance };
    }),
  );
  return withWalks.sort(
    (one, other) =>
      one.walkingDistance.totalDistance - other.walkingDistance.totalDistance ||
      one.straightDistance - other.straightDistance,
  );
}
