import { appInjector } from '../injector/app-injector';
import { RemoteConfig } from './remote-config';

export type FeatureFlag =
  | 'AppleAuth'
  | 'GoogleAuth'
  | 'HelpChatBot'
  | 'Insurance'
  | 'ManageNotifications'
  | 'TicketCar'
  | 'VantroNotifications'
  | 'VehicleDebts'
  | 'ZendeskChat'
  | 'parkingIndicationBanner';

/** Whether a feature is switched on for the app at this moment. */
export async function isFeatureEnabled(featureFlag: FeatureFlag): Promise<boolean> {
  const enabled = await appInjector.get(RemoteConfig).getBoolean(`feature${featureFlag}Enabled`);
  console.debug('enabled', { featureFlag, enabled });
  return enabled;
}
