/*
 * Lays out the kit's content blocks in their variants, so that they can be compared on one page.
 * The template does nearly all the work with fixed inputs; the class only supplies the list of
 * states for the section leads. Nothing listens to the blocks' outputs here, so tapping them
 * changes nothing in this component.
 */
import { Component } from '@angular/core';
import { AccordionQuestionsComponent } from '../accordion-questions/accordion-questions.component';
import { BenefitsCardComponent } from '../benefits-card/benefits-card.component';
import { CardAddCouponsComponent } from '../card-add-coupons/card-add-coupons.component';
import { DividerComponent } from '../divider/divider.component';
import { IconShapeComponent } from '../icon-shape/icon-shape.component';
import { KitStateComponent } from '../kit/kit-state.component';
import { LinkComponent } from '../link/link.component';
import { SectionLeadComponent } from './section-lead.component';

/**
 * Exported beside the default class; the component itself doesn't read it.
 */
export const title = 'Blocos de conteúdo';

/**
 * The section leads are repeated once per state, then shown once more with only the required
 * inputs: no icon, no chevron and an empty second line. Link and benefits card appear a second
 * time inside a kit state with the brand surface, where they get the variant or surface made for
 * it, so keep the two settings together when moving one. The row class is shared by the icon
 * shapes and the vertical divider, which stands between two words.
 */
@Component({
  selector: 'app-content-blocks-demo',
  imports: [
    AccordionQuestionsComponent,
    BenefitsCardComponent,
    CardAddCouponsComponent,
    DividerComponent,
    IconShapeComponent,
    KitStateComponent,
    LinkComponent,
    SectionLeadComponent,
  ],
  template: `
    <app-kit-state label="app-icon-shape">
      <div class="row">
        <app-icon-shape [iconConfig]="{ name: 'carro_escudo', size: '28', color: 'icon-border-brand' }" />
        <app-icon-shape
          [shapeConfig]="{ size: '40', color: 'periwinkle-blue-50', type: 'circle' }"
          [iconConfig]="{ name: 'menu', color: 'icon-border-brand' }"
        />
        <app-icon-shape
          [shapeConfig]="{ size: '28', color: 'magenta-25', type: 'hex' }"
          [textConfig]="{ text: '1', color: 'magenta-500', fontSizeVariable: 'text-md-bold' }"
        />
      </div>
    </app-kit-state>
    <app-kit-state label="app-section-lead">
      @for (state of states; track state) {
        <app-section-lead
          title="Por SMS, no celular que você cadastrou conosco"
          secondaryText="(11) 98765-4321"
          leftIcon="celular"
          [state]="state"
          [hasRightChevron]="true"
        />
      }
      <app-section-lead title="Sem segunda linha" state="idle" />
    </app-kit-state>
    <app-kit-state label="app-link">
      <app-link label="Ver todas as formas de pagamento" />
      <app-link variant="secondary" label="Saiba mais" />
      <app-link variant="underline" fontStyle="text-md-regular" label="Termos e políticas" />
    </app-kit-state>
    <app-kit-state label="app-link" surface="surface-brand">
      <app-link variant="underline_onbrand" label="Agora não" />
    </app-kit-state>
    <app-kit-state label="app-card-add-coupons">
      <app-card-add-coupons title="Tem um cupom?" description="Toque aqui para adicionar" />
    </app-kit-state>
    <app-kit-state label="app-benefits-card">
      <app-benefits-card
        title="Conecte-se à internet"
        description="Seu check-out pode ser feito normalmente."
        iconName="aviso_exclamacao"
      />
      <app-benefits-card
        title="Nunca pague a estadia fora do aplicativo!"
        iconName="aviso_exclamacao"
        variant="highlight"
      />
    </app-kit-state>
    <app-kit-state label="app-benefits-card" surface="surface-brand">
      <app-benefits-card description="Sem filas na saída" iconName="relogio" surface="onBrand" />
      <app-benefits-card
        title="Não é preciso pagar nada no estacionamento"
        description="Apenas apresente essa tela para o manobrista"
        iconName="aviso_exclamacao"
        variant="highlight"
        surface="onBrand"
      />
    </app-kit-state>
    <app-kit-state label="app-accordion-questions">
      <div>
        <app-accordion-questions title="Como faço para iniciar uma estadia?">
          <p>Aponte a câmera para o QR code da placa do estacionamento.</p>
        </app-accordion-questions>
        <app-accordion-questions title="E se eu estiver sem internet?">
          <p>Inicie e encerre normalmente.</p>
        </app-accordion-questions>
      </div>
    </app-kit-state>
    <app-kit-state label="app-divider">
      <app-divider />
      <div class="row">
        Entrar
        <app-divider orientation="vertical" color="icon-border-subtle" />
        Criar conta
      </div>
    </app-kit-state>
  `,
  styles: `
    .row {
      display: flex;
      gap: var(--spacing-xl);
      align-items: center;
    }
  `,
})
export default class ContentBlocksDemo {
  /**
   * The "as const" keeps the exact words as types; as plain strings they would not be accepted by
   * the section lead's state input. The template tracks by the value itself, so each state may
   * stand here just once. For "disabled" the icons take the disabled colour, while the other two
   * share the secondary one.
   */
  readonly states = ['idle', 'highlighted', 'disabled'] as const;
}
