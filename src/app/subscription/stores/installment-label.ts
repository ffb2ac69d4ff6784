/*
 * Builds the text of one way to pay from its number of parts, the cents of each part and the
 * discount.
 */
import { ParseCentsToBrazilianRealPipe } from '../../ui/pipes/parse-cents-to-brazilian-real.pipe';
import { SubscriptionPlanInstallment } from '../records/subscription-plan';

const reais = new ParseCentsToBrazilianRealPipe();

/** "12 x R$ 66,58", "À vista - R$ 799,00 (10% de desconto)". */
export function installmentLabel(option: SubscriptionPlanInstallment): string {
  const { discountPercentage, installments, installmentValue } = option;
  const value = reais.transform(installmentValue);
  const price = installments === 1 ? `À vista - ${value}` : `${installments} x ${value}`;
  // A discount of 0 adds nothing. For 0.125, toFixed gives "12.50" and Number drops the last zero,
  // so 12.5% is shown.
  if (!discountPercentage) return price;
  // A fraction times 100 is seldom exact: 0.07 gives 7.000000000000001.
  return `${price} (${Number((100 * discountPercentage).toFixed(2))}% de desconto)`;
}
