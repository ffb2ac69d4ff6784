/*
 * Holds ready-made options for the popover service, which looks up the element to explain by their
 * id. The presets build on shared pieces through object spread, so the order of the lines decides
 * which value wins. Those with a storageKey stay away once the user has retired them; the others
 * can open each time.
 */
import { PopoverOptions } from './popover-options';

/**
 * The opacity is turned into a hex suffix of the colour, so the colour must be a hex one for it to
 * count.
 */
const yellowBackdrop = { bgColorPopoverComponent: '#fadf4b', opacityPopoverComponent: '0.3' };

export const ticketStayCheckoutButtonPopover: PopoverOptions = {
  id: 'app-ticket-stay-checkout-button',
  storageKey: 'singleStayCheckoutButton',
  popoverTitle: 'Na hora de ir embora, é por aqui que você pagará com desconto',
  text: 'Toque nesse botão e leia o QR Code na plaquinha Vantro presente próxima ao caixa.',
  doNotShow: true,
  popoverGap: '7px',
  ...yellowBackdrop,
};

/**
 * Asks for a place below the button; without room there the bubble still goes above.
 */
export const ticketZibPassCheckoutButtonPopover: PopoverOptions = {
  id: 'app-ticket-zibpass-checkout-button',
  storageKey: 'zibPassCheckoutButton',
  popoverTitle: 'Na hora de ir embora, você deve encerrar sua estadia aqui',
  text: 'É só tocar nesse botão e ler o QR Code da plaquinha Vantro presente próxima ao caixa.',
  doNotShow: true,
  popoverGap: '7px',
  popoverBottom: true,
  ...yellowBackdrop,
};

/** A small explanation beside an information icon; the page stays visible. */
const explanation: Omit<PopoverOptions, 'id'> = {
  popoverTextAlign: 'center',
  popoverPadding: '9px',
  popoverTextLineHeight: '1.6',
  hidePopoverIconClone: true,
  hidePopoverClone: true,
  bgColorPopoverComponent: 'transparent',
  hidePopoverBackdropFilter: true,
};

/**
 * The type leaves out the id, so a preset that spreads this has to name its own element.
 */
const blackExplanation: Omit<PopoverOptions, 'id'> = {
  ...explanation,
  popoverFontClass: 'body-2-regular',
  popoverBgColor: '#000000',
  popoverBorderColor: '#000000',
};

export const questionBlackPopover: PopoverOptions = {
  ...blackExplanation,
  id: 'question-black',
  text: 'Utilize quantos estacionamentos quiser por dia, todos os dias e tenha sempre 3h gratuitas em toda estadia',
  popoverMaxWidth: '268px',
  popoverTransform: 'translateX(17px)',
};

export const changeAddressInfoPopover: PopoverOptions = {
  ...blackExplanation,
  id: 'change-address-info',
  text: 'Informe o CEP de um local conveniente para a sua rotina',
  popoverMaxWidth: '165px',
  popoverTransform: 'translateX(78px)',
};

/**
 * Opens without the 900 ms wait, and hands its own page selector on to where the popover is
 * created.
 */
export const valetParkingPopover: PopoverOptions = {
  ...explanation,
  id: 'valet-parking',
  text: 'Com a Vantro, você pode estacionar mesmo sem consumir no estabelecimento do Valet',
  popoverFontClass: 'body-2-bold',
  popoverBgColor: '#0E99DA',
  popoverBorderColor: '#0E99DA',
  pageSelector: 'app-vantro-modal',
  instantOpen: true,
};
