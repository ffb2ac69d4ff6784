/*
 * Runs one destination search on a map, from looking for a park at the address to the final camera
 * move. run() first places the marks, either for an exact match or for a plain destination, and
 * then frames the destination and the closest park as the fields hold them by then. Ids of markers
 * and routes are collected as they are added, so that clear() can remove them. Since a search can
 * be ended while it waits, its steps check isOver afterwards and leave by throwing Overtaken,
 * which run() swallows.
 */
import { ComponentRef, inject } from '@angular/core';
import { MapPoint } from '../../core/device/map/map-point';
import type { MapView } from '../../core/device/map/map-view';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import {
  getBoundsOfPositions,
  getBoundsZoomLevel,
  getCenterOfPositions,
  positionMatch,
} from '../records/map-geometry';
import {
  MapMarkerOptions,
  buildBestPriceTag,
  buildClosestParkTag,
  buildDestinationPin,
  buildExactMatchPin,
  buildExactMatchTag,
  buildIdealParkTag,
} from '../records/map-markers';
import { MapUpdateParams } from '../records/map-update-params';
import { Park } from '../records/park';
import { Position, pointOf } from '../records/position';
import { NearbyPark } from '../records/walking-distance';
import { GeolocationRepository } from '../repositories/geolocation.repository';
import { ParkingRepository } from '../repositories/parking.repository';
import { ParkIndicationInvitationService } from './park-indication-invitation.service';
import { ParkingService } from './parking.service';

const AROUND_IN_METERS = 1000;
const WALK_WORTH_IT_IN_METERS = 500;
const PARKS_COMPARED = 10;
const CAMERA_PADDING = 0.15;
/** What the widest tag takes up around its point; the camera leaves room for it on every side. */
const TAG = { width: 185, height: 93 };

/** Ends a search that a newer one has overtaken, or whose map is gone. */
class Overtaken extends Error {}

/**
 * One search for a destination: marks it on the map with the closest and the cheapest park, and takes its own marks
 * away again. To be created in an injection context.
 */
export class DestinationSearch {
  private readonly geolocation = inject(GeolocationRepository);
  private readonly invitation = inject(ParkIndicationInvitationService);
  private readonly overlays = inject(ViewContainerHolder);
  private readonly parking = inject(ParkingService);
  private readonly parks = inject(ParkingRepository);

  private readonly markers: string[] = [];
  private readonly routes: string[] = [];
  private closestPark?: NearbyPark;
  private news?: ComponentRef<unknown>;
  private isOver = false;
  /**
   * Has to be declared before ended: fields are initialised in order, and this initialiser would
   * otherwise overwrite the resolver that the promise hands out.
   */
  private end: () => void = () => undefined;
  private readonly ended = new Promise<void>((resolve) => (this.end = resolve));

  constructor(
    private readonly map: MapView,
    private readonly params: MapUpdateParams,
    /** Where the search points at: after an exact match, the park found there. */
    public destination: Position,
  ) {}

  /**
   * Whatever goes wrong on the way, the camera shows what was found. A search that is over completes at once, and not
   * with the answer it still waits for.
   */
  async run(): Promise<void> {
    // Losing the race doesn't cancel markPlaces(): it runs on until its next check of isOver. The
    // catch covers real failures as well as Overtaken, so the camera still moves when prices or a
    // route couldn't be had.
    await Promise.race([this.markPlaces().catch(() => undefined), this.ended]);
    if (!this.isOver) await this.showFindings();
  }

  /** The map is gone, and with it the marks; the news about it goes too. */
  abandon(): void {
    this.stop();
    this.news?.destroy();
  }

  /** Ends the search and takes its marks off the map. */
  async clear(): Promise<void> {
    this.stop();
    await Promise.allSettled([
      this.map.removeMarkers(this.markers),
      ...this.routes.map((id) => this.map.removePolyline(id)),
    ]);
  }

  private stop(): void {
    this.isOver = true;
    this.end();
  }

  private async markPlaces(): Promise<void> {
    const match = await this.unlessOvertaken(this.findParkAtAddress());
    // A prediction that carries its park is enough by itself; a match found by address counts when
    // getParksAround() gives at least one park within 1000 metres of the destination.
    const isCertain = this.params.prediction?.park !== undefined;
    if (match && (isCertain || this.parking.getParksAround(this.destination, AROUND_IN_METERS).length > 0)) {
      await this.markExactMatch(match);
    } else {
      await this.markDestination();
    }
  }

  private async findParkAtAddress(): Promise<Park | undefined> {
    const { prediction, address = '' } = this.params;
    if (prediction?.park) return prediction.park;
    const match = await this.geolocation.findAddressMatch(
      prediction ?? { address, street: address, placeId: '', title: '', description: '', types: [] },
    );
    return match.isRight() ? match.extract() : undefined;
  }

  private async markExactMatch({ position }: Park): Promise<void> {
    this.destination = position;
    await this.place(buildExactMatchPin(position), 'Estacionamento no seu destino');
    const nearest = await this.findNearest(position);
    if (!nearest) return;

    this.closestPark = nearest;
    const cheapest = await this.unlessOvertaken(this.findCheapestAround(position));
    await this.announceExactMatch();
    const isCheapest = cheapest !== undefined && positionMatch(cheapest, nearest.position);
    if (cheapest && !isCheapest) await this.place(buildBestPriceTag(cheapest), 'Melhor preço');
    await this.place(
      buildExactMatchTag(nearest.position, isCheapest),
      isCheapest ? 'No seu destino e com o melhor preço da região' : 'No seu destino: é só estacionar',
    );
    // From here on destination and closestPark are the same point, so the camera centres on the
    // park. A failure before this line leaves the matched position as the destination.
    this.destination = nearest.position;
  }

  private async markDestination(): Promise<void> {
    await this.place(buildDestinationPin(this.destination), 'Destino');
    const nearest = await this.findNearest(this.destination);
    // A nearest park 620 metres away opens the invitation and is still considered below; one at
    // exactly 500 doesn't open it. This test takes the straight distance, the labels the walking
    // distance.
    if (!nearest || nearest.straightDistance > WALK_WORTH_IT_IN_METERS) this.invitation.open();
    if (!nearest) return;

    this.closestPark = nearest;
    // The price lookup and the route run side by side. Without a cheapest park the tags are left
    // out, but a route already drawn stays.
    const [cheapest] = await this.unlessOvertaken(
      Promise.all([this.findCheapestAround(this.destination), this.drawRoute(nearest.position)]),
    );
    if (!cheapest) return;
    const metres = nearest.walkingDistance.totalDistance;
    const away = `a ${Math.round(metres)} metros`;
    if (positionMatch(cheapest, nearest.position)) {
      await this.place(buildIdealParkTag(nearest.position, metres), `Mais perto e melhor preço, ${away}`);
    } else {
      await this.place(buildBestPriceTag(cheapest), 'Melhor preço');
      await this.place(buildClosestParkTag(nearest.position, metres), `Mais próximo, ${away}`);
    }
  }

  /** A search repeated for the same place finds the parks still there. */
  private async findNearest(position: Position): Promise<NearbyPark | undefined> {
    // The position isn't compared: parks already held count as those of this search. The first in
    // the list is taken as the nearest, so the result relies on the service's order.
    if (!this.parking.nearbyParks().length) {
      await this.unlessOvertaken(this.parking.getNearbyParksToDestination(position));
    }
    return this.parking.nearbyParks()[0];
  }

  private async findCheapestAround(position: Position): Promise<Position | undefined> {
    const around = this.parking.getParksAround(position, AROUND_IN_METERS).slice(0, PARKS_COMPARED);
    if (!around.length) return undefined;
    const prices = await this.parks.getFirstHourPrice(around.map(({ id }) => id));
    if (prices.isLeft()) return undefined;
    // The entries are id and price pairs in ascending price: 15 for park 12 and 9 for park 40 put
    // park 40 first, and that one is fetched. If it isn't shown on the map there is no cheapest;
    // the next in price isn't tried.
    const [cheapest] = Object.entries(prices.extract()).sort(([, one], [, other]) => one - other);
    const park = cheapest && (await this.parks.getParkById(cheapest[0]));
    if (!park?.isRight()) return undefined;
    const { showInTheMap, position: there } = park.extract();
    return showInTheMap ? there : undefined;
  }

  private async drawRoute(from: Position): Promise<void> {
    const to = this.destination;
    const walk = await this.unlessOvertaken(this.parks.getWalkingDistanceBetweenTwoLatLng(from, to));
    if (walk.isLeft()) return;
    const path: MapPoint[] = [pointOf(from), ...walk.extract().path.steps, pointOf(to)];
    const id = await this.map.addPolyline({ path, strokeWeight: 4, strokeColor: '#000000' });
    // clear() may have run while the route was being added, when its id wasn't known yet, so a
    // late route has to be removed here.
    if (this.isOver) await this.map.removePolyline(id);
    else this.routes.push(id);
  }

  private async place(marker: MapMarkerOptions, label: string): Promise<void> {
    const ids = await this.map.addMarkers([marker], label);
    this.markers.push(...ids);
    // The same holds for markers that arrive late; the throw then keeps the remaining steps of the
    // search from adding more.
    if (!this.isOver) return;
    await this.map.removeMarkers(ids);
    throw new Overtaken();
  }

  /**
   * Waits for the step without cancelling it, and drops its result if the search ended meanwhile.
   * A rejection of the step passes through unchanged.
   */
  private async unlessOvertaken<Result>(step: Promise<Result>): Promise<Result> {
    const result = await step;
    if (this.isOver) throw new Overtaken();
    return result;
  }

  private async announceExactMatch(): Promise<void> {
    const { ExactMatchToastComponent } = await this.unlessOvertaken(
      import('../components/exact-match-toast/exact-match-toast.component'),
    );
    this.news = this.overlays.vcr?.createComponent(ExactMatchToastComponent);
  }

  private async showFindings(): Promise<void> {
    const found = this.closestPark ? [this.destination, this.closestPark.position] : [this.destination];
    const bounds = getBoundsOfPositions(found);
    const { width, height } = this.map.size;
    // One tag width is taken off across, half for either side, and two tag heights off the height.
    // A map of 390 by 700 leaves 205 by 514; on 200 by 200 the quarter wins with 50 by 50. The 1
    // keeps a map of size 0 from giving no room at all.
    const room = {
      width: Math.max(width - TAG.width, width / 4, 1),
      height: Math.max(height - 2 * TAG.height, height / 4, 1),
    };
    this.map.showDistancesFrom(pointOf(this.destination));
    await this.map.setCamera({
      coordinate: getCenterOfPositions(bounds),
      zoom: getBoundsZoomLevel(bounds, room, CAMERA_PADDING),
      animate: true,
    });
  }
}
