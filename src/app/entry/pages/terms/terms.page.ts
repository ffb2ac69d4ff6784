/*
 * Loads the terms document and shows one of its two texts, asking for acceptance in a modal or
 * when a signed-in user has terms pending. `ngOnInit` starts the loading; document, tab and tick
 * are signals from which the visible text, the error and the need to accept are computed. `accept`
 * wants a loaded document and a ticked box, then closes the modal with an answer or goes back. In
 * a modal the device's back button is held as well and answers with a refusal.
 */
import { Location } from '@angular/common';
import { Component, DestroyRef, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { ModalController } from '../../../ui/modal/modal-controller';
import { SessionService } from '../../../core/session/session.service';
import { answerInTime } from '../../../core/time/answer-in-time';
import { ButtonComponent } from '../../../ui/button/button.component';
import { CheckboxComponent } from '../../../ui/checkbox/checkbox.component';
import { SafeHtmlPipe } from '../../../ui/html/safe-html.pipe';
import { LoadingController } from '../../../ui/loading/loading-controller';
import { BackButton } from '../../../ui/overlay/back-button';
import { AppBarWithBackButtonComponent } from '../../../ui/shell/app-bars/app-bar-with-back-button.component';
import { AppBarWithoutAnyButtonComponent } from '../../../ui/shell/app-bars/app-bar-without-any-button.component';
import { BackNavigation } from '../../../ui/shell/back/back-navigation.service';
import { TermsDocument } from '../../records/terms-document';
import { TermsRepository } from '../../repositories/terms.repository';

type Tab = 'privacy' | 'terms';

@Component({
  selector: 'app-terms',
  imports: [
    AppBarWithBackButtonComponent,
    AppBarWithoutAnyButtonComponent,
    ButtonComponent,
    CheckboxComponent,
    IonContent,
    IonSegment,
    IonSegmentButton,
    IonSpinner,
    SafeHtmlPipe,
  ],
  templateUrl: './terms.page.html',
  styleUrl: './terms.page.scss',
})
export class TermsPage implements OnInit {
  /** True when the page stands in the user's way, as a modal that closes with `accepted`. */
  readonly isThereTermsToAccept = input<boolean>();

  private readonly back = inject(BackNavigation);
  private readonly backButton = inject(BackButton);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loading = inject(LoadingController);
  private readonly modals = inject(ModalController);
  private readonly session = inject(SessionService);
  private readonly terms = inject(TermsRepository);

  /**
   * Starts as false, so a page opened by its address asks for acceptance only after the repository
   * has said that terms are pending.
   */
  private readonly areTermsPending = signal(false);
  /**
   * Turned on by the first attempt to accept, so that no error greets the user on opening.
   */
  private readonly showsErrors = signal(false);
  // An address can only say "true" as a text.
  private readonly isInModal = computed(() => this.isThereTermsToAccept() === true);

  protected readonly document = signal<TermsDocument | undefined>(undefined);
  protected readonly hasFailed = signal(false);
  protected readonly isAccepting = signal(false);
  protected readonly isChecked = signal(false);
  protected readonly tab = signal<Tab>(firstTab(inject(Location).getState()));

  /**
   * A modal asks for acceptance from the start, without waiting for a look-up.
   */
  protected readonly mustAccept = computed(() => this.isInModal() || this.areTermsPending());
  protected readonly html = computed(() =>
    this.tab() === 'privacy' ? this.document()?.privacyHtml : this.document()?.termsHtml,
  );
  /**
   * After an attempt with the box unticked the text appears; ticking the box empties it at once,
   * and unticking brings it back.
   */
  protected readonly error = computed(() =>
    this.showsErrors() && !this.isChecked() ? 'Os termos precisam ser aceitos' : '',
  );

  ngOnInit(): void {
    // Done here and not in the constructor, because the input has no value before initialisation.
    if (this.isInModal()) this.refuseByBackButton();
    void this.loading.destroyLoading();
    void this.load();
  }

  protected async load(): Promise<void> {
    // Cleared first, since this method also serves for another try after a failure.
    this.hasFailed.set(false);
    const answer = await this.terms.getTerms();
    if (answer.isLeft()) return this.hasFailed.set(true);
    this.document.set(answer.extract());
    // The look-up is skipped in a modal, where acceptance is due anyway, and without a user, who
    // couldn't have terms pending.
    if (this.isInModal() || !this.session.currentUser()) return;
    this.areTermsPending.set(await this.terms.isThereTermsToAccept());
  }

  /**
   * Takes an unknown value, and whatever isn't 'privacy' shows the terms.
   */
  protected showTab(value: unknown): void {
    this.tab.set(value === 'privacy' ? 'privacy' : 'terms');
  }

  protected async accept(): Promise<void> {
    // Comes before the check below, so that a click with the box unticked makes the error visible.
    this.showsErrors.set(true);
    const document = this.document();
    // `isAccepting` also drops a second click while the first is still being sent.
    if (!document || !this.isChecked() || this.isAccepting()) return;

    this.isAccepting.set(true);
    // When the backend doesn't take it, the next start asks again.
    await answerInTime(this.terms.acceptTerms(document.id), undefined);
    // The modal's opener gets the answer as data; a page opened by its address has no opener to
    // tell and goes back.
    if (this.isInModal()) await this.modals.dismiss({ accepted: true });
    else await this.back.goBack();
  }

  /** There is no other way to say no. */
  private refuseByBackButton(): void {
    // `hold` returns the function that lets go of the button, and `onDestroy` runs it, so the
    // handler doesn't outlive the page.
    this.destroyRef.onDestroy(this.backButton.hold(() => void this.modals.dismiss({ accepted: false })));
  }
}

/**
 * The navigation state may be null or have another shape; in these cases the page opens on the
 * terms.
 */
function firstTab(state: unknown): Tab {
  return (state as { pageToShow?: unknown } | null)?.pageToShow === 'privacy' ? 'privacy' : 'terms';
}
