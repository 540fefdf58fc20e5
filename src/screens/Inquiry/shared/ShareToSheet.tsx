import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

export interface ShareTarget {
  title: string;
  icon: ImageSourcePropType;
  onPress: () => unknown;
}

interface ShareToSheetProps {
  visible: boolean;
  onCancel: () => void;
  /** A tap on one leaves the sheet open. */
  buttonList: readonly ShareTarget[];
}

export const ShareToSheet = ({ visible, onCancel, buttonList }: ShareToSheetProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onCancel} appendViewStyles={styles.sheet}>
    <Text style={styles.heading}>分享至</Text>
    <Row style={styles.targets}>
      {buttonList.map(({ title, icon, onPress }) => (
        <TouchableOpacity key={title} style={styles.target} onPress={() => onPress()} accessibilityRole="button">
          <Image source={icon} style={styles.icon} />
          <Text style={styles.title}>{title}</Text>
        </TouchableOpacity>
      ))}
    </Row>
  </SheetPopWindow>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  heading: { paddingTop: spaces.l, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  targets: { justifyContent: 'space-evenly', paddingVertical: spaces.l },
  target: { alignItems: 'center', gap: spaces.s },
  icon: { width: 60, height: 60 },
  title: { fontSize: fontSizes.body },
});
