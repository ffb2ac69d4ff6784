/*
 * Signs the user in by email and password or through Apple or Google, and leads to sign-up and
 * recovery. Signals hold what is typed, and the services do the signing in. Ionic can keep a page
 * alive beneath others, so what belongs to one visit is handled in the ionView hooks: errors are
 * reset on entering, the last email is recalled once the page is shown, and both fields are
 * emptied on leaving. The constructor reads the flags for the social buttons once.
 */
import { Component, ElementRef, computed, inject, signal, viewChild } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { isFeatureEnabled } from '../../../core/remote-config/is-feature-enabled';
import { RouteNames } from '../../../core/routes/route-names';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';
import { DividerComponent } from '../../../ui/divider/divider.component';
import { IconComponent } from '../../../ui/icon/icon.component';
import { LinkComponent } from '../../../ui/link/link.component';
import { TextFieldComponent } from '../../../ui/text-field/text-field.component';
import { CustomValidators, getFormErrorMessage } from '../../../ui/validators/custom-validators';
import { SocialProvider } from '../../records/create-account-data';
import { EmailSignInService } from '../../services/email-sign-in.service';
import { SocialMediaLoginService } from '../../services/social-media-login.service';
import { CreateAccountHelperService } from '../../stores/create-account-helper.service';

const APPLE_BUTTON = {
  provider: 'APPLE',
  id: 'signin-apple-button',
  icon: 'apple',
  label: 'Entrar com a Apple',
} as const;
const GOOGLE_BUTTON = {
  provider: 'GOOGLE',
  id: 'signin-google-button',
  icon: 'google',
  label: 'Entrar com o Google',
} as const;

@Component({
  selector: 'app-sign-in',
  imports: [
    DividerComponent,
    DsButtonComponent,
    IconComponent,
    IonContent,
    LinkComponent,
    TextFieldComponent,
  ],
  templateUrl: './sign-in.page.html',
  styleUrl: './sign-in.page.scss',
})
export class SignInPage {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly createAccount = inject(CreateAccountHelperService);
  private readonly emailSignIn = inject(EmailSignInService);
  private readonly navigation = inject(NavController);
  private readonly socialSignIn = inject(SocialMediaLoginService);
  private readonly storage = inject(StorageRepository);

  /**
   * read: ElementRef asks for the element, where the reference on a component would give its
   * instance; moveToPassword needs the element to find the input inside.
   */
  private readonly passwordField = viewChild.required<unknown, ElementRef<HTMLElement>>('passwordField', {
    read: ElementRef,
  });

  protected readonly isConnected = inject(ConnectivityState).isConnected;
  protected readonly email = signal('');
  protected readonly password = signal('');
  protected readonly emailBlur = signal(false);
  /**
   * Stays empty until emailBlur is set, so nobody is corrected while typing the address for the
   * first time.
   */
  protected readonly errorEmail = computed(() =>
    this.emailBlur()
      ? getFormErrorMessage(this.email(), [CustomValidators.required, CustomValidators.email])
      : '',
  );
  protected readonly isSubmitting = signal(false);
  protected readonly showIllustration = signal(true);

  private readonly isAppleAuthEnabled = signal(false);
  private readonly isGoogleAuthEnabled = signal(false);
  private readonly isiOS = Capacitor.getPlatform() === 'ios';
  /**
   * Apple's button needs both iOS and its flag, Google's only its flag. With both flags on,
   * Android shows Google alone and iOS shows Apple, then Google.
   */
  protected readonly socialButtons = computed(() => [
    ...(this.isiOS && this.isAppleAuthEnabled() ? [APPLE_BUTTON] : []),
    ...(this.isGoogleAuthEnabled() ? [GOOGLE_BUTTON] : []),
  ]);

  constructor() {
    void this.readSocialFlags();
  }

  ionViewWillEnter(): void {
    this.emailBlur.set(false); // an empty field is no mistake yet
  }

  ionViewDidEnter(): void {
    void this.recallEmail();
  }

  /**
   * The password must not wait in a page that may stay alive in the stack. Emptying the email also
   * lets recallEmail fill it again on return.
   */
  ionViewWillLeave(): void {
    this.email.set('');
    this.password.set('');
  }

  /**
   * A second tap during a running attempt is ignored. The finally opens the form again even when
   * signing in throws.
   */
  protected async onLoginClick(): Promise<void> {
    if (this.isSubmitting()) return;
    this.isSubmitting.set(true);
    try {
      await this.emailSignIn.signIn(this.email(), this.password());
    } finally {
      this.isSubmitting.set(false);
    }
  }

  protected onSocialMediaLogin(provider: SocialProvider): void {
    void this.socialSignIn.loginOrSignUpWithSocialMedia(provider);
  }

  /**
   * Data left from an earlier, unfinished sign-up is cleared before the form opens.
   */
  protected onSignUpClick(): void {
    this.createAccount.clearCreateAccountData();
    void this.navigation.navigateForward(RouteNames.auth.signUp.form);
  }

  protected onForgetEmailClick(): void {
    void this.analytics.trackEvent('[signin]_forget_email_click');
    this.openRecovery(RouteNames.auth.forgetEmail);
  }

  protected onForgetPasswordClick(): void {
    void this.analytics.trackEvent('[signin]_forget_password_click');
    this.openRecovery(RouteNames.auth.forgetPassword.principal);
  }

  /**
   * Focuses the native input inside the field, and does nothing if none is drawn yet.
   */
  protected moveToPassword(): void {
    this.passwordField().nativeElement.querySelector('input')?.focus();
  }

  /**
   * Passes on the typed email as a query parameter, so it needn't be typed again.
   */
  private openRecovery(page: string): void {
    void this.navigation.navigateForward(page, { queryParams: { email: this.email() } });
  }

  /**
   * Both flags start as false, so the buttons appear only once the answers are in. Apple's flag is
   * awaited first, then Google's.
   */
  private async readSocialFlags(): Promise<void> {
    this.isAppleAuthEnabled.set(await isFeatureEnabled('AppleAuth'));
    this.isGoogleAuthEnabled.set(await isFeatureEnabled('GoogleAuth'));
    if (this.isGoogleAuthEnabled()) {
      void this.analytics.trackEvent('[social_metrics]_user_can_see_google_login');
    }
    if (this.isAppleAuthEnabled()) {
      void this.analytics.trackEvent('[social_metrics]_user_can_see_apple_login');
    }
  }

  private async recallEmail(): Promise<void> {
    const email = await this.storage.read('lastEmailUsedToSignIn');
    // The email is checked after the wait for storage: whoever began typing in the meantime keeps
    // their text.
    if (email && !this.email()) this.email.set(email);
  }
}
