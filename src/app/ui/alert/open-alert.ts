/*
 * Creates an Ionic alert and presents it, resolving once it is shown, not when it is dismissed.
 */
import { AlertController } from '@ionic/angular/alert-controller';

type AlertOptions = Parameters<AlertController['create']>[0];

/** Shows an alert in the app's look. */
export async function openAlert(
  alerts: AlertController,
  options: AlertOptions,
): Promise<HTMLIonAlertElement> {
  // A cssClass among the options replaces this one.
  const alert = await alerts.create({ cssClass: 'vantro-alert', ...options });
  await alert.present();
  return alert;
}
