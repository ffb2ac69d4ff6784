/*
 * Holds the payment method, the chosen cards and the loaded wallet for the whole app, and decides
 * when to open the savings dialog. Method and cards are stored apart, and the card to pay with is
 * computed from them. Loading replaces the list of cards but doesn't touch the chosen ones. The
 * state is cleared with the session, while the signals about the pass are handed through from the
 * subscription store, which owns them.
 */
import { Injectable, computed, inject } from '@angular/core';
import { UserData } from '../../core/session/user-data';
import { StorageRepository } from '../../core/storage/storage.repository';
import { SignalStore } from '../../core/store/signal-store';
import { StayType } from '../../stays/records/stay-type';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { DialogService } from '../../ui/dialog/dialog.service';
import { Card } from '../records/card';
import { isEconomyBannerDue } from '../records/economy-banner';
import { PaymentMethod } from '../records/payment-method';
import { CardRepository } from '../repositories/card.repository';

interface WalletState {
  /**
   * Each kind of card has its own slot, so a user who switches the method and back finds the
   * earlier choice again.
   */
  readonly fuelCard?: Card;
  readonly creditCard?: Card;
  readonly paymentMethod?: PaymentMethod;
  /**
   * Speaks of the loaded list, not of the slot above: it can be true while no credit card has been
   * chosen.
   */
  readonly hasCreditCard: boolean;
  readonly cards: readonly Card[];
}

/**
 * The flag alone decides; the card's `type` plays no part.
 */
const isFuelCard = ({ flag }: Card): boolean => flag === 'ticketlog';

/** How the user chose to pay, and with which card. */
@Injectable({ providedIn: 'root' })
export class WalletSignalsStateService extends SignalStore<WalletState> {
  private readonly cardRepository = inject(CardRepository);
  private readonly dialog = inject(DialogService);
  private readonly storage = inject(StorageRepository);
  private readonly zibPass = inject(ZibPassStateService);
  private readonly zibPassRepository = inject(ZibPassRepository);

  readonly fuelCardSelected = this.select('fuelCard');
  readonly creditCardSelected = this.select('creditCard');
  readonly paymentMethod = this.select('paymentMethod');
  readonly hasCreditCard = this.select('hasCreditCard');
  readonly cards = this.select('cards');
  /**
   * Any method but 'ticketlog', and also no method yet, leads to the credit card slot.
   */
  readonly cardSelected = computed(() =>
    this.paymentMethod() === 'ticketlog' ? this.fuelCardSelected() : this.creditCardSelected(),
  );

  readonly hasZibPass = this.zibPass.hasZibPass;
  readonly subscriptionInfo = this.zibPass.zibPassSubscriptionInfo;
  readonly zibPassValidity = this.zibPass.zibPassValidity;

  constructor() {
    super();
    inject(UserData).forgetWithSession(() => this.clear());
  }

  /** The card goes where its kind belongs, whatever the method; without one the chosen cards stay. */
  selectPaymentMethod(paymentMethod: PaymentMethod, card?: Card): void {
    this.setState({ paymentMethod });
    if (card) this.set(isFuelCard(card) ? 'fuelCard' : 'creditCard', card);
  }

  /**
   * Meant for a card that leaves the wallet: the choice is dropped only if it was that very card.
   */
  removeFuelCardSelected(id: string): void {
    if (this.fuelCardSelected()?.id === id) this.set('fuelCard', undefined);
  }

  removeCreditCardSelected(id: string): void {
    if (this.creditCardSelected()?.id === id) this.set('creditCard', undefined);
  }

  /** Gives no cards when they can't be had; the store then keeps those it has. */
  async loadCards(): Promise<readonly Card[]> {
    const loaded = await this.cardRepository.getCards();
    if (loaded.isLeft()) return [];
    const cards = loaded.extract();
    // `every` is true for an empty list, so no cards gives false, as does [fuel]; [fuel, visa]
    // gives true.
    this.setState({ cards, hasCreditCard: !cards.every(isFuelCard) });
    return cards;
  }

  /** Tells the user once in each monthly cycle what the app saved them; says whether it did so now. */
  async verifyOpenEconomyBanner(): Promise<boolean> {
    if (!(await this.isEconomyBannerDue())) return false;

    const summary = await this.zibPassRepository.getStaysSummary(
      this.hasZibPass() ? undefined : StayType.singleStays,
    );
    // Leaving before the date is written keeps the dialog due, so a failed request or a saving of
    // 0 doesn't use up the cycle.
    if (summary.isLeft() || summary.extract().value <= 0) return false;

    // Loaded before the date is written: if the import fails, the method rejects and the dialog
    // still counts as not shown.
    const { EconomyBannerComponent } = await import('../components/economy-banner/economy-banner.component');
    // Not awaited, so the dialog opens without waiting for the device to write.
    void this.storage.setStorage('lastShowEconomyBanner', new Date().toISOString());
    this.dialog.open({
      component: EconomyBannerComponent,
      componentInputs: { value: summary.extract().value },
    });
    return true;
  }

  protected override getInitialState(): WalletState {
    return { hasCreditCard: false, cards: [] };
  }

  /**
   * Gathers the two dates for the rule of the same name in the records; an empty value for either
   * is passed on as undefined.
   */
  private async isEconomyBannerDue(): Promise<boolean> {
    const lastShown = await this.storage.read('lastShowEconomyBanner');
    return isEconomyBannerDue({
      lastShownAt: lastShown ? new Date(lastShown) : undefined,
      planValidUntil: this.zibPassValidity() || undefined,
    });
  }
}
