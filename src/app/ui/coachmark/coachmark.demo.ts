/*
 * Opens coachmarks on three kinds of target: a text field, a button at the right edge and a
 * canvas. Each button passes a config to CoachmarkService, which finds the target by its id, so
 * the ids in the template and in the configs have to match. None has a storageKey, so each can be
 * opened again and again; none sets instantOpen, so each waits half a second first.
 */
import { Component, ElementRef, afterNextRender, inject, viewChild } from '@angular/core';
import { DsButtonComponent } from '../button/ds-button.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { TextFieldComponent } from '../text-field/text-field.component';
import { CoachmarkConfig } from './coachmark-config';
import { CoachmarkService } from './coachmark.service';

export const title = 'Coachmark';

@Component({
  selector: 'app-coachmark-demo',
  imports: [DsButtonComponent, KitStateComponent, TextFieldComponent],
  template: `
    <app-kit-state label="CoachmarkService">
      <app-ds-button label="Campo de busca" (action)="open(search)" />
      <app-ds-button label="Botão à direita" (action)="open(checkIn)" />
      <app-ds-button label="QR Code" (action)="open(qrCode)" />
    </app-kit-state>
    <app-kit-state label="Alvos">
      <div id="search"><app-text-field placeholder="Buscar estacionamento" leftIcon="pesquisar" /></div>
      <canvas #canvas id="qrCode" width="120" height="120"></canvas>
      <app-ds-button id="check-in" label="Iniciar" icon="qr_code" />
    </app-kit-state>
  `,
  styles: `
    #check-in {
      align-self: flex-end;
      width: 150px;
    }

    canvas {
      align-self: center;
    }
  `,
})
export default class CoachmarkDemo {
  private readonly coachmarks = inject(CoachmarkService);
  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');

  protected readonly search: CoachmarkConfig = {
    id: 'search',
    title: 'Encontre onde estacionar',
    description: 'Busque pelo nome do lugar ou pelo endereço e veja os preços antes de sair de casa.',
  };
  protected readonly checkIn: CoachmarkConfig = {
    id: 'check-in',
    title: 'Inicie a sua estadia',
    description: 'Estacionou? Toque aqui e leia o QR Code da placa.',
    farRightArrow: true,
  };
  /**
   * Has no action link, and stands below even though there may be room above.
   */
  protected readonly qrCode: CoachmarkConfig = {
    id: 'qrCode',
    title: 'Saída pela cancela',
    description: 'Basta apresentar o QR Code na cancela.',
    hideAction: true,
    side: 'bottom',
  };

  /**
   * The canvas can't be read in the constructor, as the view doesn't exist yet; hence the wait for
   * the first render.
   */
  constructor() {
    afterNextRender(() => {
      const context = this.canvas().nativeElement.getContext('2d');
      // Walks a grid of 12 × 12 cells of 10 px in uneven steps: 0, 2, 6, 8, 12, 14. Cell 14 is
      // column 2 of row 1, drawn at 20, 10.
      for (let dot = 0; dot < 144; dot += 2 + (dot % 3)) {
        context?.fillRect((dot % 12) * 10, Math.floor(dot / 12) * 10, 10, 10);
      }
    });
  }

  /**
   * The result is dropped: a tap while a coachmark is open or about to open simply shows nothing
   * more.
   */
  protected open(config: CoachmarkConfig): void {
    void this.coachmarks.openCoachmark(config);
  }
}
