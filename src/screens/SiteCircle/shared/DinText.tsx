import { Text, type TextProps } from '~/components/text/Text';
import { DINProBlackFont, DINProBoldFont, DINProLightFont, DINProMediumFont, DINProRegularFont } from '~/theme/sizes';

interface DinTextProps extends TextProps {
  isLight?: boolean;
  isBold?: boolean;
  isBlack?: boolean;
  isRegular?: boolean;
  isMedium?: boolean;
}

/** Figures, in the face made for them. */
export function DinText({ isLight, isBold, isBlack, isRegular, isMedium: _, style, ...rest }: DinTextProps) {
  const fontFamily =
    (isLight && DINProLightFont) ||
    (isBold && DINProBoldFont) ||
    (isBlack && DINProBlackFont) ||
    (isRegular && DINProRegularFont) ||
    DINProMediumFont;
  return <Text {...rest} style={[style, { fontFamily }]} />;
}
