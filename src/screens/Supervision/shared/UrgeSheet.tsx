import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface UrgeSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Who is urged. */
  title?: string | null;
  /** A note; an empty one is left out. */
  content?: string;
  leftText?: string;
  onLeftClick?: () => void;
  showLeftStatus?: boolean;
  leftStatusText?: string;
  rightText?: string;
  onRightClick?: () => void;
  showRightStatus?: boolean;
  rightStatusText?: string;
}

/** Calls or urges somebody, and says whether that was done before. */
export const UrgeSheet = ({
  visible,
  onClose,
  title,
  content = '*催促处理会为其生成一条待办事项，同时此记录会加入我的催办中，以便跟踪处理进度。',
  leftText = '打电话',
  onLeftClick,
  showLeftStatus,
  leftStatusText = '已拨打',
  rightText = '催促处理',
  onRightClick,
  showRightStatus,
  rightStatusText = '已催过',
}: UrgeSheetProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={styles.sheet}>
    <View style={styles.head}>
      <Text numberOfLines={1} style={styles.title}>{`催一下 ${title || '温馨提示'}`}</Text>
      <TouchableOpacity style={styles.cancel} onPress={() => onClose()} accessibilityRole="button">
        <Text style={styles.cancelText}>取消</Text>
      </TouchableOpacity>
    </View>
    <Divider />
    {content ? <Text style={styles.note}>{content}</Text> : null}
    <View style={styles.buttons}>
      <Choice text={leftText} color={primaryColor} mark={showLeftStatus && leftStatusText} onPress={onLeftClick} />
      <Choice text={rightText} color={successColor} mark={showRightStatus && rightStatusText} onPress={onRightClick} />
    </View>
  </SheetPopWindow>
);

interface ChoiceProps {
  text: string;
  color: string;
  mark?: string | false;
  onPress?: () => void;
}

const Choice = ({ text, color, mark, onPress }: ChoiceProps) => (
  <TouchableOpacity
    style={[styles.button, { backgroundColor: color }]}
    onPress={() => onPress?.()}
    accessibilityRole="button"
  >
    <Text style={styles.buttonText}>{text}</Text>
    {mark ? <Text style={[styles.mark, { color }]}>{mark}</Text> : null}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  head: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '65%', fontSize: fontSizes.title, fontWeight: 'bold' },
  cancel: { position: 'absolute', right: 0, height: 52, paddingHorizontal: spaces.m, justifyContent: 'center' },
  cancelText: { fontSize: fontSizes.body, color: grayTextColor },
  note: { padding: spaces.m, fontSize: fontSizes.note, lineHeight: 20, color: grayTextColor },
  buttons: { flexDirection: 'row', gap: spaces.edge, padding: spaces.m },
  button: {
    flex: 1,
    minHeight: touchSize,
    flexDirection: 'row',
    gap: spaces.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  buttonText: { fontSize: fontSizes.title, color: whiteColor },
  mark: { paddingHorizontal: spaces.xs, borderRadius: 3, fontSize: fontSizes.small, backgroundColor: whiteColor },
});
