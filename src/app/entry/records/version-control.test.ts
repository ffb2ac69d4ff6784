/*
 * Checks compareVersions with a table of version pairs. A row's verdict in words becomes the two
 * expected flags, so "is new enough" means that both are false.
 */
import { compareVersions } from './version-control';

it.each([
  ['18.0.0', '17.5.3', 'must be updated'],
  ['17.1.0', '17.0.8', 'can be updated'],
  ['17.10', '17.9.1', 'can be updated'],
  ['17.0.9', '17.0.8', 'is new enough'],
  ['17', '17.0.8', 'is new enough'],
  ['16.9.0', '17.0.8', 'is new enough'],
  ['17.2.0', '18.0.0', 'is new enough'],
  ['', '17.0.8', 'is new enough'],
])('with %s published, %s %s', (published, installed, verdict) => {
  expect(compareVersions(published, installed)).toEqual({
    isBreakingVersion: verdict === 'must be updated',
    hasUpdateDisponibility: verdict === 'can be updated',
  });
});
