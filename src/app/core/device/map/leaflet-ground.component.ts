import { Component, ViewEncapsulation } from '@angular/core';

/** The element that leaflet draws in; it brings leaflet's styles and ours for what leaflet draws. */
@Component({
  selector: 'app-leaflet-ground',
  template: '',
  encapsulation: ViewEncapsulation.None,
  styleUrls: ['../../../../../node_modules/leaflet/dist/leaflet.css', './leaflet-ground.component.scss'],
})
export class LeafletGroundComponent {}
