/** Figures; the files come with the host. */
export const DINProBlackFont = 'DINPro-Black';
export const DINProBoldFont = 'DINPro-Bold';
export const DINProLightFont = 'DINPro-Light';
export const DINProMediumFont = 'DINPro-Medium';
export const DINProRegularFont = 'DINPro-Regular';

/** Text sizes by what the text is for. */
export const fontSizes = { title: 17, body: 15, note: 13, small: 12 } as const;

/** Steps of 4; `edge` is the space at the sides of a page. */
export const spaces = { xs: 4, s: 8, edge: 12, m: 16, l: 24 } as const;

/** Nothing that can be tapped is smaller than this. */
export const touchSize = 44;
