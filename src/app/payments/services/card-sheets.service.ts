/*
 * Opens wallet pages as modal sheets over the current page and turns what a closing sheet hands
 * back into an Either. Both public methods go through one private opener, which loads the modal
 * code on demand, presents the sheet and waits for its dismissal. A sheet closed without a card
 * and a sheet that couldn't be opened look the same to them: no card, hence a Left and not an
 * exception.
 */
import { Injectable } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { appInjector } from '../../core/injector/app-injector';
import type { ModalController } from '../../ui/modal/modal-controller';
import { Card } from '../records/card';
import { CardFailure } from '../records/card.failure';

/**
 * Derived from `create` through a type-only import, so naming the options here doesn't load the
 * modal code ahead of its first use.
 */
type ModalOptions = Parameters<ModalController['create']>[0];

/** The wallet's pages as sheets over another page; each closes with a card or without one. */
@Injectable({ providedIn: 'root' })
export class CardSheetsService {
  async selectCard(): Promise<Either<CardFailure, Card>> {
    const card = await this.open('Escolher cartão', { breakpoints: [0, 0.92], initialBreakpoint: 0.92 });
    return card ? Right(card) : Left(CardFailure.failToCommunicateWithTheServer());
  }

  /**
   * A card in the closing data just proves success; the card itself is not passed on.
   */
  async createCardUsingForm(): Promise<Either<CardFailure, void>> {
    const card = await this.open('Adicionar cartão');
    return card ? Right() : Left(CardFailure.failToAddCard());
  }

  private async open(pageName: string, size?: Partial<ModalOptions>): Promise<Card | undefined> {
    try {
      const [{ ModalController }, { NotBuiltYetPage }] = await Promise.all([
        import('../../ui/modal/modal-controller'),
        import('../../ui/not-built-yet/not-built-yet.page'),
      ]);
      // `size` is spread last, so what a caller gives wins over the settings above it; without it
      // the modal's own defaults hold.
      const modal = await appInjector.get(ModalController).create({
        component: NotBuiltYetPage,
        componentProps: { pageName, isOpenedInModal: true },
        handle: false,
        ...size,
      });
      await modal.present();
      return (await modal.onDidDismiss<{ readonly card?: Card }>()).data?.card;
    } catch {
      // Without a network the page may be out of reach.
      return undefined;
    }
  }
}
