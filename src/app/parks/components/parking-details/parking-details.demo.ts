/*
 * Shows the parking details component in four states for the kit page. Each entry of `states`
 * pairs a name with the inputs for one opening, and the template passes both to an overlay demo
 * along with the component class. The parks all come from one builder, so a state spells out only
 * what differs from the usual park.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../../../ui/kit/kit-state.component';
import { OverlayDemoComponent } from '../../../ui/overlay/overlay-demo.component';
import { Park, ParkRecord, ParkSoftwareType } from '../../records/park';
import { Position } from '../../records/position';
import { ParkingDetailsComponent } from './parking-details.component';

export const title = 'Detalhes do estacionamento';

/**
 * The spread comes last, so whatever the caller gives wins over the defaults: `aPark({ isOpen:
 * false })` is the same park, closed. The merge is shallow, so given `features` or `openingHours`
 * replace the whole list. Park and position defaults are built anew on each call.
 */
const aPark = (own: Partial<ParkRecord> = {}): Park =>
  new Park({
    id: '213',
    code: '213',
    position: new Position({ latitude: -23.569796, longitude: -46.6922052 }),
    name: 'Estacionamento Jacarandá',
    street: 'Rua dos Jacarandás, 213',
    county: 'Pinheiros',
    city: 'São Paulo',
    state: 'SP',
    fullAddress: 'Rua dos Jacarandás, 213 - Pinheiros, São Paulo - SP',
    rate: { stars: 1, reviewsCount: 0, reviewsCountByPeriod: [] },
    openingHours: ['2ª a 6ª - 08:00 às 18:00', 'Sábado - 24h'],
    softwareType: ParkSoftwareType.automatizada,
    isOpen: true,
    partnerParkingId: '1',
    partnerParkingName: 'Jacarandá',
    showInTheMap: true,
    motorcycleEnabled: true,
    zibPassEnabled: true,
    singleTicketPaymentEnabled: true,
    locationInstruction: 'Entrada pela rua lateral',
    integration: {},
    features: [],
    distanceInMeters: 350,
    ...own,
  });

/**
 * Besides stretching the texts, this turns off motorcycles and zibPass and fills `features`, which
 * the default park leaves empty. `name` and `fullAddress` keep their default lengths.
 */
const LONG: Partial<ParkRecord> = {
  partnerParkingName: 'ESTACIONAMENTO E GARAGEM DO CONDOMÍNIO EDIFÍCIO COMENDADOR JACARANDÁ',
  street: 'AVENIDA PRESIDENTE DOUTOR JOÃO BATISTA DE ALBUQUERQUE CAVALCANTI, 12345',
  locationInstruction: 'Desça a rampa à direita da portaria, siga até o sexto subsolo e estacione na Torre D',
  motorcycleEnabled: false,
  zibPassEnabled: false,
  openingHours: ['2ª a 6ª - 06:30 às 23:59', 'Sábado - 08:00 às 12:00', 'Domingo - 24h'],
  features: [
    { group: 'PHYSICAL_PARKING', feature: 'VALET', description: 'Manobrista' },
    { group: 'PHYSICAL_PARKING', feature: 'COVERED', description: 'Vagas cobertas' },
    {
      group: 'HAS_TRANSFER_TO_AIRPORT',
      feature: 'FREE',
      description: 'Transfer gratuito para o aeroporto a cada vinte minutos',
    },
  ],
};

@Component({
  selector: 'app-parking-details-demo',
  imports: [KitStateComponent, OverlayDemoComponent],
  template: `
    <app-kit-state label="app-parking-details">
      @for (state of states; track state.name) {
        <app-overlay-demo [component]="sheet" [inputs]="state.inputs">{{ state.name }}</app-overlay-demo>
      }
    </app-kit-state>
  `,
})
export default class ParkingDetailsDemo {
  /**
   * The class, not an instance: the template hands it over together with the inputs.
   */
  protected readonly sheet = ParkingDetailsComponent;
  /**
   * The template tracks the entries by `name`, so names must stay unique. The park around differs
   * from the closed one in being open and about 0.0067 degrees further south.
   */
  protected readonly states = [
    { name: 'Aberto', inputs: { park: aPark() } },
    { name: 'Fechado', inputs: { park: aPark({ isOpen: false }) } },
    {
      name: 'Fechado, com outro aberto por perto',
      inputs: {
        park: aPark({ isOpen: false }),
        parksAround: [aPark({ position: new Position({ latitude: -23.5765, longitude: -46.6922052 }) })],
      },
    },
    { name: 'Nomes longos', inputs: { park: aPark(LONG) } },
  ];
}
