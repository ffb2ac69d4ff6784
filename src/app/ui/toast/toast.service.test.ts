/*
 * Exercises both toast services against the real document: a test calls a service, then reads the
 * message and duration from the `ion-toast` elements. Those elements and the last failed call's
 * status outlive a single test, so both are cleared around each one.
 */
import { TestBed } from '@angular/core/testing';
import { consumeLastApiErrorStatus, setLastApiErrorStatus } from '../../core/http/last-api-error';
import { DsToastService } from './ds-toast.service';
import { ToastController } from './toast-controller';
import { ToastService } from './toast.service';

function toastsOnScreen(): HTMLIonToastElement[] {
  return [...document.querySelectorAll('ion-toast')];
}

describe('Toasts', () => {
  const clear = (): void => {
    toastsOnScreen().forEach((toast) => toast.remove());
    // Reading the status also forgets it, so a code set in one test can't end a message in the
    // next.
    consumeLastApiErrorStatus();
  };

  beforeEach(clear); // the tests of other parts leave theirs on the screen
  afterEach(clear);

  it('end an error with the code of the last failed call, once, and last half a second a word', async () => {
    const toasts = TestBed.inject(ToastController);
    // One status for two errors: the first message uses it up, and the second stays without a
    // code.
    setLastApiErrorStatus(404);
    await toasts.showErrorMessage('Não foi possível buscar dados.');
    await toasts.showErrorMessage('Falha ao buscar dados.');
    setLastApiErrorStatus(429, 'F');
    await toasts.showErrorMessage('Muitas tentativas [A401]');
    // "[A40]" has one digit too few to count as a code, so [F429] is still added. "[A401]" above
    // does count and stays alone.
    setLastApiErrorStatus(429, 'F');
    await toasts.showErrorMessage('Erro [A40]');
    await toasts.showSuccessMessage('a b c d e f g h i j k l');

    // The code counts as a word: five words and [A404] make 6 × 500 = 3000 ms. Four words would
    // give 2000 and are raised to 2500; twelve give 6000.
    expect(toastsOnScreen().map(({ message, duration }) => [message, duration])).toEqual([
      ['Não foi possível buscar dados. [A404]', 3000],
      ['Falha ao buscar dados.', 2500],
      ['Muitas tentativas [A401]', 2500],
      ['Erro [A40] [F429]', 2500],
      ['a b c d e f g h i j k l', 6000],
    ]);
  });

  it('leave the code to the error toast that shows it', async () => {
    setLastApiErrorStatus(500);
    await TestBed.inject(DsToastService).showErrorToast('Erro');

    expect(toastsOnScreen()[0]?.message).toBe('Erro');
    // The status is still there after the toast, which shows that `DsToastService` didn't consume
    // it.
    expect(consumeLastApiErrorStatus()).toEqual({ status: 500, prefix: 'A' });
  });

  it('show a message as it is written, with only its line breaks as HTML', async () => {
    await TestBed.inject(ToastService).showWarningMessage('<b>5 & 6</b><br>7');

    expect(toastsOnScreen()[0]?.message).toBe('&lt;b>5 &amp; 6&lt;/b><br>7');
  });
});
