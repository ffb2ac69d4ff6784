/*
 * Two coupons are built on one discount object. The open-stay coupon carries it unchanged, at 100
 * percent; the printed-ticket coupon spreads that coupon and replaces just the discount, with 10
 * percent and another product type. Both therefore share the coupon id, the dates and the nested
 * banner and provider objects, so an edit to the base reaches both.
 */
import { Coupon, CouponDiscount } from '../../promotions/records/coupon';

const bannerColor = '#ff0000';

/**
 * A percentage discount, so amount stays null. The 2 cycles match the two months named in the
 * first rule.
 */
const discount: CouponDiscount = {
  id: 'GeraMatador',
  title: 'Desconto feito para aproveitar o maximo do seu zibmoving',
  description: 'Desconto para deixar clientes felizes',
  rules: [
    'Primeiros 2 meses R$ 53,91, a partir do 3° mês a mensalidade fica em R$79,90.',
    'Cancele quando quiser.',
  ],
  productType: 'SINGLE',
  type: 'percentage',
  percentage: 100,
  amount: null,
  cycles: 2,
  monthsToCanCancel: 0,
  flow: null,
  autoChoose: false,
  customContent: {},
  banner: {
    id: 1,
    active: true,
    logo: 'teste',
    bgColor: bannerColor,
    titleColor: bannerColor,
    descriptionColor: bannerColor,
    title: 'TESTE',
    description: 'TESTE',
    redirectRoute: '/teste',
    border: '1px solid #ff0001',
    event: null,
    hasAction: false,
    isPublic: false,
  },
  provider: {
    id: 1,
    name: 'Parceiro Exemplo',
    animation: 'Parceiro Exemplo',
    logo: '/assets/icons/ds/short-logo.svg',
    color: '7E25CC',
    externalAuthenticator: null,
  },
};

/** Pays an open stay in full. */
export const openedStayCoupon: Coupon = {
  id: 2429,
  discountId: discount.id,
  status: 'NONE',
  valid: true,
  expiresAt: null,
  usedAt: null,
  bindedAt: null,
  createdAt: '2024-12-02T22:52:31.607Z',
  updatedAt: '2024-12-02T22:52:31.607Z',
  discount,
};

/** What there is for a printed ticket. */
export const singleTicketCoupon: Coupon = {
  ...openedStayCoupon,
  discount: { ...discount, percentage: 10, productType: 'LICENCIAMENTO' },
};
