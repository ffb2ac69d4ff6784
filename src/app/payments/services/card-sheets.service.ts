import { Injectable, inject } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { Either, Left, Right } from '../../core/either/either';
import { Card } from '../records/card';
import { CardFailure } from '../records/card.failure';

/** The wallet's pages as sheets over another page; each closes with a card or without one. */
@Injectable({ providedIn: 'root' })
export class CardSheetsService {
  private readonly modals = inject(ModalController);

  async selectCard(): Promise<Either<CardFailure, Card>> {
    const { NotBuiltYetPage } = await import('../../ui/not-built-yet/not-built-yet.page');
    const card = await this.open({
      component: NotBuiltYetPage,
      componentProps: { pageName: 'Escolher cartão', isOpenedInModal: true },
      breakpoints: [0, 0.92],
      initialBreakpoint: 0.92,
      handle: false,
    });
    return card ? Right(card) : Left(CardFailure.failToCommunicateWithTheServer());
  }

  async createCardUsingForm(): Promise<Either<CardFailure, void>> {
    const { NotBuiltYetPage } = await import('../../ui/not-built-yet/not-built-yet.page');
    const card = await this.open({
      component: NotBuiltYetPage,
      componentProps: { pageName: 'Adicionar cartão', isOpenedInModal: true },
      handle: false,
    });
    return card ? Right() : Left(CardFailure.failToAddCard());
  }

  private async open(options: Parameters<ModalController['create']>[0]): Promise<Card | undefined> {
    const modal = await this.modals.create(options);
    await modal.present();
    const { data } = await modal.onDidDismiss<{ readonly card?: Card }>();
    return data?.card;
  }
}
