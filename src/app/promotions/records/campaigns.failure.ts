/*
 * Gives each failed campaign request a type to branch on and a Portuguese message. The constructor
 * is private, so instances come from the static methods, which keep type and message paired.
 */
import { Failure } from '../../core/errors/failure';

export enum CampaignsFailureType {
  failToGetReferralCode = 0,
  failToGetCampaignValue = 1,
}

export class CampaignsFailure extends Failure<CampaignsFailureType, undefined> {
  /**
   * Takes the type first, whereas the base class wants the message first.
   */
  private constructor(type: CampaignsFailureType, message: string) {
    super(message, type, undefined, 'CampaignsFailure');
  }

  static failToGetReferralCode(): CampaignsFailure {
    return new CampaignsFailure(
      CampaignsFailureType.failToGetReferralCode,
      'Falha ao buscar seu código de indicação.',
    );
  }

  static failToGetCampaignValue(): CampaignsFailure {
    return new CampaignsFailure(
      CampaignsFailureType.failToGetCampaignValue,
      'Falha ao buscar o valor da recompensa.',
    );
  }
}
