/** What happens while the splash page shows. Only support reads it, when a start took too long. */
export const SPLASH_LOADING_DESCRIPTIONS = {
  termsOfUse: 'Validando termos de uso',
  breakingVersion: 'Verificando versão do aplicativo',
  userSession: 'Iniciando sessão',
  userData: 'Buscando seus dados',
  pendingPayments: 'Buscando pendências',
  zibPass: 'Buscando dados do zibPass',
  singleStay: 'Buscando estadias avulsas',
  subscriptionStay: 'Buscando estadias zibPass',
  parks: 'Carregando garagens',
  partnerships: 'Buscando parcerias',
  campaignsAndPromotions: 'Carregando campanhas e promoções',
  parksCount: undefined,
} as const;

export type SplashLoadingAction = keyof typeof SPLASH_LOADING_DESCRIPTIONS;

export interface SplashLoadingItem {
  readonly action: SplashLoadingAction;
  readonly state: 'started' | 'success' | 'failed';
  readonly description?: string;
}
