/** Why the app wants to know where the user is. */
export const LOCATION_BENEFITS = [
  'Veja preços em tempo real já com o desconto aplicado',
  'Economize muito tempo e dinheiro',
];

/** Why also while it is closed. */
export const BACKGROUND_LOCATION_BENEFITS = [
  'Avisar quando você está próximo de um estacionamento parceiro',
  'Enviar notificações úteis durante sua estadia',
  'Receber descontos adicionais',
  'Personalizar sua experiência no app',
];
