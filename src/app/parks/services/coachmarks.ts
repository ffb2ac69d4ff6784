/*
 * Holds the texts and settings of on-screen hints as plain objects without behaviour. The home
 * page's service picks among the three home hints, opens one and records it as seen under its
 * storageKey. The keys therefore work as saved data: a hint whose key changes counts as unseen
 * again on devices that stored the old one.
 */
import type { CoachmarkConfig } from '../../ui/coachmark/coachmark-config';

const READ_THE_BOARD = 'Toque no botão e leia o QR Code da placa Vantro próxima ao caixa';
const PAY_HERE = 'Na hora de ir embora, é por aqui que você pagará com desconto';

/**
 * The spelling of the storageKey is part of what is stored, so it has to stay as it is. The home
 * page marks this hint as seen when it closes, and the hints about stays when their action is
 * used.
 */
export const homeSearchCardCoachmark: CoachmarkConfig = {
  id: 'home-main-search-card',
  title: 'Encontre estacionamentos antes de sair',
  description: 'Busque pelo endereco ou nome do local de destino',
  farLeftArrow: true,
  hideAction: true,
  storageKey: 'coachmarkHomeSerachParking',
};

export const homeStartStayZibMovingCoachmark: CoachmarkConfig = {
  id: 'home-main-parking',
  title: 'Garanta o desconto de até 30% iniciando sua estadia aqui',
  description: READ_THE_BOARD,
  farRightArrow: true,
  storageKey: 'coachmarkHomeStayZibmoving',
};

/**
 * Shares its id with the hint before it but not its storageKey, so having seen one doesn't hide
 * the other from a driver whose plan changes.
 */
export const homeStartStayZibPassCoachmark: CoachmarkConfig = {
  id: 'home-main-parking',
  title: 'Garanta os benefícios do zibPass iniciando sua estadia aqui',
  description: 'Toque no botão e leia o QR Code da placa Vantro próximo ao caixa',
  farRightArrow: true,
  storageKey: 'coachmarkHomeStayZibpass',
};

/** Stays at the automated parks of partner operators. */
export const automatedGarageCheckoutCoachmark: CoachmarkConfig = {
  id: 'qrCodeCanvas',
  title: 'Check-out na Corvane com cancela',
  description: 'Basta apresentar o QR Code abaixo na cancela e a sua estadia será encerrada automaticamente.',
  farLeftArrow: true,
  hideAction: true,
  storageKey: 'coachmarkCheckoutAutomatedGarage',
};

export const checkoutZibMovingCoachmark: CoachmarkConfig = {
  id: 'checkin-button-zib-moving',
  title: PAY_HERE,
  description: READ_THE_BOARD,
  farRightArrow: true,
  storageKey: 'coachmarkCheckoutZibmoving',
};

export const checkoutZibPassNoChargeCoachmark: CoachmarkConfig = {
  id: 'checkin-button-zib-pass-no-charge',
  title: 'Na hora de ir embora, você deve encerrar sua estadia aqui',
  description: 'É só tocar nesse botão e ler o QR Code da plaquinha Vantro presente próxima ao caixa.',
  farRightArrow: true,
  storageKey: 'coachmarkCheckoutZibpassNoCharge',
};

/** The plan's free time is over. */
export const checkoutZibPassChargeCoachmark: CoachmarkConfig = {
  id: 'checkin-button-zib-pass-charge',
  title: PAY_HERE,
  description: READ_THE_BOARD,
  farRightArrow: true,
  storageKey: 'coachmarkCheckoutZibpassCharge',
};
