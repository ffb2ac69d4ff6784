/*
 * Runs goBack against a fake navigator and compares the steps it took, in order, with those each
 * row expects.
 */
import { Location } from '@angular/common';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { BackNavigation } from './back-navigation.service';

describe('BackNavigation', () => {
  const backAction = (): string => 'action';
  const home = ['home-main', { replaceUrl: true }];

  // A row without navigationId gets 2, a page with one before it. The last row names the key with
  // undefined, which overrides that 2.
  it.each([
    { when: 'a route wins over an action', target: { backTo: 'help', backAction }, did: ['help'] },
    { when: 'an action runs alone', target: { backAction }, did: ['action'] },
    { when: 'the page before this one opens', did: ['pop'] },
    { when: 'nothing lies under this page', canPop: false, did: ['pop', ...home] },
    { when: 'the app was opened here', navigationId: 1, did: home },
    { when: 'the address has no history', navigationId: undefined, did: home },
  ])('$when', async ({ target, canPop = true, did, ...state }) => {
    const steps: unknown[] = [];
    // Logs what was called and returns the given answer. Undefined parts are dropped, so a route
    // without options logs just "help".
    const note = <T>(answer: T, ...what: unknown[]): T => {
      steps.push(...what.filter((each) => each !== undefined));
      return answer;
    };
    const navigation = {
      navigateBack: async (route: string, options?: object) => note(true, route, options),
      pop: async () => note(canPop, 'pop'),
    };
    // Must come before the first inject, after which TestBed takes no overrides.
    TestBed.overrideProvider(NavController, { useValue: navigation });
    vi.spyOn(TestBed.inject(Location), 'getState').mockReturnValue({ navigationId: 2, ...state });

    // Stays undefined when the row has no action, so goBack sees none.
    const action = target?.backAction && ((): void => note(undefined, backAction()));
    await TestBed.inject(BackNavigation).goBack({ ...target, backAction: action });

    expect(steps).toEqual(did);
  });
});
