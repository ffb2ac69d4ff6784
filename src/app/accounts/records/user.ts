import { heavyUserFeatureKey } from '../../core/remote-config/heavy-user-feature-key';

/** The signed-in user's profile. */
export class User {
  readonly id?: string;
  readonly name?: string;
  readonly email?: string;
  /** True when it came from the backend, false when it was made from the identity provider's user. */
  readonly updated?: boolean;
  /** The CPF, digits only. */
  readonly document: string;
  readonly nickname: string;
  readonly phoneNumber: string;
  readonly accountVerified?: boolean;
  readonly registeredWithEmail?: boolean;
  readonly maritalStatus: string;
  readonly birthDate: string;
  /** The backend's codes of the features that this user uses a lot. */
  readonly heavyUser: readonly string[];

  constructor(record: Partial<UserRecord>) {
    this.id = record.id;
    this.name = record.name;
    this.email = record.email;
    this.updated = record.updated;
    this.document = record.document ?? '';
    this.nickname = record.nickname ?? '';
    this.phoneNumber = record.phoneNumber ?? '';
    this.accountVerified = record.accountVerified;
    this.registeredWithEmail = record.registeredWithEmail;
    this.maritalStatus = record.maritalStatus ?? '';
    this.birthDate = record.birthDate ?? '';
    this.heavyUser = record.heavyUser ?? [];
  }

  getFirstName(): string {
    return this.name?.split(' ')[0] ?? '';
  }

  checkIfIsAHeavyUser(featureFlag: string): boolean {
    const key = heavyUserFeatureKey(featureFlag);
    return key !== undefined && this.heavyUser.includes(key);
  }
}

/** The fields of a `User` as they are stored and sent. */
export type UserRecord = Omit<User, 'getFirstName' | 'checkIfIsAHeavyUser'>;
