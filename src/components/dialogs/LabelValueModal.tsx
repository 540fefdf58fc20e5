import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { type LabelValueItem, LabelValueList } from '../layout/LabelValueList';
import { Text } from '../text/Text';
import { DialogLayer } from './DialogLayer';

interface LabelValueModalProps {
  visible?: boolean;
  title?: string;
  data?: readonly LabelValueItem[] | null;
  onClose?: () => void;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  /** Between title and list. */
  children?: ReactNode;
}

/** A card over the screen with labels and values, such as the amounts that make up a payment. */
export const LabelValueModal = ({ visible, title, data, onClose, style, children }: LabelValueModalProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose} onDismiss={onClose}>
    <View style={[styles.card, style]}>
      <Text style={styles.title}>{title}</Text>
      {children}
      <ScrollView style={styles.list}>
        <LabelValueList items={data ?? []} />
      </ScrollView>
    </View>
    <TouchableOpacity style={styles.close} onPress={onClose} accessibilityRole="button" accessibilityLabel="关闭">
      <CircleX size={30} color={whiteColor} />
    </TouchableOpacity>
  </DialogLayer>
);

const styles = StyleSheet.create({
  card: { width: '76%', maxHeight: '70%', borderRadius: 6, backgroundColor: whiteColor },
  title: { marginTop: 8, marginBottom: 14, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  list: { flexGrow: 0 },
  close: { minWidth: touchSize, paddingTop: 15, alignItems: 'center' },
});
