import { Text, type TextProps } from './Text';

export const TooltipText = (props: TextProps) => <Text numberOfLines={2} {...props} />;
