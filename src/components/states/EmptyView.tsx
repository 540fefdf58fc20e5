import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  RefreshControl,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import failed from '~/assets/empty/pic_default_500.png';
import content from '~/assets/empty/pic_default_content.png';
import machine from '~/assets/empty/pic_default_machine.png';
import qrcode from '~/assets/empty/pic_default_qrcode_expired.png';
import search from '~/assets/empty/pic_default_search.png';
import { dangerColor, normalColor, primaryColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { UrgePanel } from './UrgePanel';

interface Look {
  picture: ImageSourcePropType;
  imgStyle?: ImageStyle;
  place?: ViewStyle;
  /** The business that waits for somebody who can be urged. */
  bizType?: string;
}

const page = { imgStyle: { width: 128, height: 90 }, place: { paddingTop: 100 } };
const urging = { picture: content, imgStyle: { width: 127, height: 84 }, place: { paddingTop: 60 } };

const looks: Record<string, Look> = {
  '500': { ...page, picture: failed },
  search: { ...page, picture: search },
  content: { ...page, picture: content },
  machine: { ...page, picture: machine, imgStyle: { width: 160, height: 112 } },
  imgQrcode: { ...page, picture: qrcode },
  table: { ...page, picture: content, place: { paddingVertical: 20 } },
  'contract-draw-index': { ...urging, bizType: '叫料无合同' },
  'material-purchaseOrder-add': { ...urging, bizType: '制作采购单' },
};

const lookOf = (code: string) => (Object.hasOwn(looks, code) ? looks[code] : looks['500']);

export interface EmptyViewProps extends Omit<ScrollViewProps, 'style' | 'children'> {
  /** Chooses picture and place, in place of `source` and `imgStyle`. */
  code?: string;
  source?: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  title?: ReactNode;
  bold?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  note?: string;
  nodeStyle?: StyleProp<TextStyle>;
  /** Buttons below the texts. */
  action?: ReactNode;
  actionStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
  style?: StyleProp<ViewStyle>;
  supplierName?: string;
}

/** Stands where there is nothing to show, and says why. */
export function EmptyView({
  code,
  source,
  imgStyle = styles.picture,
  title,
  bold,
  titleStyle,
  note,
  nodeStyle,
  action,
  actionStyle,
  isLoading,
  onRefresh,
  refreshing,
  style,
  supplierName,
  contentContainerStyle,
  ...rest
}: EmptyViewProps) {
  const look: Partial<Look> = code ? lookOf(code) : { picture: source };
  return (
    <ScrollView
      nestedScrollEnabled
      refreshControl={onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined}
      {...rest}
      contentContainerStyle={[styles.container, contentContainerStyle]}
    >
      {isLoading ? (
        <ActivityIndicator color={primaryColor} size="large" accessibilityLabel="加载中" />
      ) : (
        <View style={[styles.block, look.place ?? styles.centered, style]}>
          {look.picture ? <Image source={look.picture} style={look.imgStyle ?? imgStyle} resizeMode="contain" /> : null}
          {typeof title === 'string' ? (
            <Text gray style={[styles.title, bold && styles.bold, look.bizType && styles.urging, titleStyle]}>
              {title}
            </Text>
          ) : (
            title
          )}
          {note ? (
            <Text gray style={[styles.note, nodeStyle]}>
              {note}
            </Text>
          ) : null}
          {action ? <View style={[styles.action, actionStyle]}>{action}</View> : null}
          {code && look.bizType ? (
            <UrgePanel code={code} params={{ bizType: look.bizType }} supplierName={supplierName} />
          ) : null}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center' },
  block: { flexGrow: 1, alignItems: 'center' },
  centered: { justifyContent: 'center' },
  picture: { width: 269 },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center', marginHorizontal: '15%', marginTop: 12 },
  bold: { fontSize: 17, fontWeight: '500', color: normalColor },
  urging: { color: dangerColor },
  note: { fontSize: 17, textAlign: 'center', marginHorizontal: '15%', marginTop: 8 },
  action: { width: '100%', flexDirection: 'row', justifyContent: 'center', marginTop: 35 },
});
