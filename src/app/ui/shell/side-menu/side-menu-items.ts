/*
 * Holds the menu's entries as constant data, in the groups and the order in which they are drawn.
 * `forAll` and `signedIn` build the entries, and a spread around them changes single fields. The
 * conditions are just stored here; the side bar evaluates them and works on copies when a feature
 * flag switches an entry.
 */
import { RouteNames } from '../../../core/routes/route-names';
import type { IconName } from '../../icon/icon-name';

/** Stands in place of a route in the entry that signs the user out. */
export const SIGN_OUT = 'signOut';

export interface SideMenuItem {
  readonly iconPath: IconName;
  readonly label: string;
  readonly route: string;
  /**
   * False takes the entry out of the menu altogether; it isn't greyed out.
   */
  readonly enabled: boolean;
  readonly signedInOnly: boolean;
  /**
   * Left out, it counts as false.
   */
  readonly signedOutOnly?: boolean;
  /** Only for who holds the ZibPass plan. */
  readonly vantroPassOnly: boolean;
}

const forAll = (label: string, iconPath: IconName, route: string): SideMenuItem => ({
  label,
  iconPath,
  route,
  enabled: true,
  signedInOnly: false,
  vantroPassOnly: false,
});

/**
 * The spread has to come first, so that `signedInOnly: true` overrides the false from `forAll`.
 */
const signedIn = (label: string, iconPath: IconName, route: string): SideMenuItem => ({
  ...forAll(label, iconPath, route),
  signedInOnly: true,
});

/**
 * This label and the next are both the text shown and the key by which the side bar finds the
 * entry. Another entry with the same label would be switched along with it.
 */
export const MANAGE_NOTIFICATIONS = 'Gerenciar notificações';
export const PARK_INDICATION = 'Indicar estacionamento';

/** The menu's entries in their groups. */
export const SIDE_MENU_ITEMS: readonly (readonly SideMenuItem[])[] = [
  [
    forAll('Tela inicial', 'home', RouteNames.home.main),
    signedIn('Minha conta', 'usuario_singular', RouteNames.auth.manager),
    signedIn('Seguros Veiculares', 'carro_escudo', RouteNames.insurance.selectVehicle),
    signedIn(MANAGE_NOTIFICATIONS, 'notificacao', RouteNames.manageNotifications),
  ],
  [
    signedIn('Pagar Ticket', 'ticket_avulso', RouteNames.singlePayment.singleTicket.selectInsertTicket),
    signedIn('Assinatura zibPass', 'zib_pass', RouteNames.zibPass.central),
    signedIn('Indique e ganhe', 'presente', RouteNames.mgm.main),
    signedIn('Meios de pagamento', 'cartao_de_credito', RouteNames.wallet.cards.list),
    signedIn('Cupons', 'cupom', RouteNames.coupon),
    signedIn('Meus veículos', 'carro_coberto', RouteNames.vehicle.manager),
    signedIn('Extrato', 'relatorios', RouteNames.extract),
    { ...signedIn(PARK_INDICATION, 'carro_pare', RouteNames.parkIndication.page), enabled: false },
  ],
  [
    forAll('Ajuda', 'duvidas', RouteNames.help.home),
    forAll('Termos e políticas', 'termos_e_politica', RouteNames.terms),
    { ...forAll('Avaliar o aplicativo', 'sucesso', RouteNames.home.main), enabled: false },
  ],
  [
    signedIn('Sair', 'iniciar_ligar', SIGN_OUT),
    { ...forAll('Fazer login', 'iniciar_ligar', RouteNames.auth.signIn), signedOutOnly: true },
  ],
];
