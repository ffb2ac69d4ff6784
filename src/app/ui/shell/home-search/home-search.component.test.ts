/*
 * Checks how the search field's text, the store's search address and the store's mode move
 * together. The tests drive the real store and the component's own handler, without going through
 * the text field, so no typing pause has to be waited for. Effects run on change detection, which
 * the helper that reads the text triggers first.
 */
import { TestBed } from '@angular/core/testing';
import { PlacePrediction } from '../../../parks/records/place-prediction';
import { ParkingListStore } from '../../../parks/stores/parking-list.store';
import { HomeSearchComponent } from './home-search.component';

/**
 * A full prediction with neutral values, so that each case states just the fields that matter to
 * it.
 */
const aPrediction = (own: Partial<PlacePrediction>): PlacePrediction => ({
  address: 'Rodovia Hélio Smidt, Guarulhos',
  placeId: '1',
  street: 'Rodovia Hélio Smidt',
  types: [],
  title: '',
  description: '',
  ...own,
});

describe('HomeSearchComponent', () => {
  function open(): { shown: () => string; type: (text: string) => void; store: ParkingListStore } {
    const fixture = TestBed.createComponent(HomeSearchComponent);
    fixture.detectChanges();
    // Detects changes before reading: the effects that write back to the store have then run, and
    // the store can be checked after it.
    const shown = (): string => {
      fixture.detectChanges();
      return fixture.componentInstance.search();
    };
    const type = (text: string): void => fixture.componentInstance.handleSearchChange(text);
    return { shown, type, store: TestBed.inject(ParkingListStore) };
  }

  it('turns from the map to the list when the user types, not when it names the place found', () => {
    const { shown, type, store } = open();
    store.setSelectedAddress('Rodovia Hélio Smidt');
    store.setMapsOptions({
      prediction: aPrediction({ types: ['airport'], title: 'Aeroporto de Guarulhos' }),
    });
    store.setMode('map');

    // Must come before the store is checked, since this call lets the effect copy the place's name
    // into the search address.
    expect(shown()).toBe('Aeroporto de Guarulhos');
    expect([store.mode(), store.searchAddress()]).toEqual(['map', 'Aeroporto de Guarulhos']);

    // Clearing the text leaves the mode alone. The found place still names the search, so the
    // computed text doesn't change, its effect doesn't run again and the search address stays
    // empty.
    type('');
    shown();
    expect([store.mode(), store.searchAddress()]).toEqual(['map', '']);
    type('Av Paulista');
    expect([shown(), store.mode(), store.searchAddress()]).toEqual(['Av Paulista', 'list', 'Av Paulista']);
  });

  it('drops on the map a text that led to no place', () => {
    const { shown, type, store } = open();
    type('Av Pau');
    // No address was selected, so the change to the map empties the search address.
    store.setMode('map');
    expect([shown(), store.searchAddress()]).toEqual(['', '']);

    store.setMode('list');
    type('Av Paulista');
    // With an address selected, the typed text survives the change to the map and takes precedence
    // over that address.
    store.setSelectedAddress('Avenida Paulista');
    store.setMode('map');
    expect(shown()).toBe('Av Paulista');
  });

  // The first place is of a kind known by its name but has no title, so its street stands in. For
  // the others the title is the last resort, after street and address.
  it.each([
    { found: { types: ['establishment'] }, text: 'Rodovia Hélio Smidt' },
    { found: { types: ['street_address'], title: 'Portaria 2' }, text: 'Rodovia Hélio Smidt' },
    { found: { street: '', title: 'Portaria 2' }, text: 'Rodovia Hélio Smidt, Guarulhos' },
    { found: { street: '', address: '', title: 'Portaria 2' }, text: 'Portaria 2' },
  ])('names $found as "$text"', ({ found, text }) => {
    const { shown, store } = open();
    store.setMapsOptions({ prediction: aPrediction(found) });
    store.setMode('map');
    expect(shown()).toBe(text);
  });
});
