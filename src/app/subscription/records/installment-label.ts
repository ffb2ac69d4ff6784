import { SubscriptionPlanInstallment } from './subscription-plan';

const reais = new Intl.NumberFormat('pt-BR', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "12 x R$ 66,58", "À vista - R$ 799,00 (10% de desconto)". */
export function installmentLabel(option: SubscriptionPlanInstallment): string {
  const { discountPercentage, installments, installmentValue } = option;
  const value = `R$ ${reais.format(installmentValue / 100)}`;
  const price = installments === 1 ? `À vista - ${value}` : `${installments} x ${value}`;
  if (!discountPercentage) return price;
  // A fraction times 100 is seldom exact: 0.07 gives 7.000000000000001.
  return `${price} (${Number((100 * discountPercentage).toFixed(2))}% de desconto)`;
}
