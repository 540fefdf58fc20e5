export const sumSymbols = [
  { id: 1, title: '增加' },
  { id: -1, title: '减少' },
];

/** The members of a line that hold its sign, its label and its amount. */
export interface FeeKeys {
  typeKey?: string;
  labelKey?: string;
  valueKey?: string;
}
