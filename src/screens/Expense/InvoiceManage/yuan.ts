import { formatNumber } from '~/utils/number';

export const yuan = (amount: unknown) => `¥ ${formatNumber(amount, '0,0.00', '-')}`;
