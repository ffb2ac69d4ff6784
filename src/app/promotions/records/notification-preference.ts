/** Whether the user wants one kind of notification in one form; ids are the backend's own. */
export interface NotificationPreferenceUpdate {
  readonly notificationGroupId: string | number;
  readonly notificationType: string | number;
  readonly enabled: boolean;
}

export interface NotificationPreferenceSetting extends NotificationPreferenceUpdate {
  readonly notificationTypeName: string;
}

export interface NotificationPreferenceGroup {
  readonly name: string;
  readonly userNotificationSettings: readonly NotificationPreferenceSetting[];
}
