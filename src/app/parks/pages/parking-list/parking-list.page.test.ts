import { TestBed } from '@angular/core/testing';
import { ParkingListStore } from '../../stores/parking-list.store';
import { ParkingListPage } from './parking-list.page';

describe('The search for a park', () => {
  it('begins anew when its page is left, but not once more when that page is thrown away', () => {
    const store = TestBed.inject(ParkingListStore);
    const page = TestBed.createComponent(ParkingListPage);
    store.setState({ selectedAddress: 'Rua das Flores', locationBound: false });
    page.componentInstance.ionViewWillLeave();
    expect(store.state()).toMatchObject({ selectedAddress: null, locationBound: false });

    store.setSelectedAddress('Shopping'); // the next page's search
    page.destroy();
    expect(store.selectedAddress()).toBe('Shopping');
  });
});
