/** Why a check-in or a check-out is refused, in the words that both plans use. */
export const STAY_REFUSALS = {
  noCardsFoundOnWallet: 'Você precisa possuir pelo menos um cartão na carteira.',
  noStayInThisPark:
    'Nenhuma estadia ativa encontrada nessa garagem. Verifique o QR Code lido e tente novamente.',
  ticketAlreadyBinded: 'Este ticket já está associado a outra estadia. Utilize um ticket diferente.',
  userAlreadyHasOpenStay: 'Você possui uma estadia aberta. Por favor, finalize-a antes de fazer check-in.',
  userHasPendingStays:
    'Você possui estadias pendentes. Regularize suas pendências antes de realizar o check-in.',
  veryShortStay:
    'O seu check-in foi feito há menos de 3 minutos. É necessário aguardar o tempo mínimo de estadia antes de fazer seu check-out.',
};
