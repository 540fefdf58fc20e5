import { formatNumber } from '~/utils/number';

/** A figure as a card writes it: amounts with two decimals, "-" for none. */
export const writeFigure = (figure: unknown, isFormat?: boolean) =>
  isFormat ? formatNumber(figure, '0,0.00', '-') : String(figure ?? '-');
