import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';

const WIDTH = 168;

interface RowActionBubbleProps {
  visible: boolean;
  /** Where the person has tapped. */
  absoluteX: number;
  absoluteY: number;
  leftText: string;
  rightText: string;
  closeCallback: () => void;
  onPressAdd: () => void;
  onPressDelete: () => void;
  /** Up with -1, down with 1. */
  onMove: (by: 1 | -1) => void;
}

/** What can be done with a line of the plan, right below the tap. */
export function RowActionBubble({
  visible,
  absoluteX,
  absoluteY,
  leftText,
  rightText,
  closeCallback,
  onPressAdd,
  onPressDelete,
  onMove,
}: RowActionBubbleProps) {
  const { width, height } = useScreenSize();
  const place = {
    left: Math.max(8, Math.min(absoluteX - 20, width - WIDTH - 8)),
    top: Math.min(absoluteY, height - 130),
  };
  const lines = [
    [
      { text: leftText, onPress: onPressAdd },
      { text: rightText, onPress: onPressDelete },
    ],
    [
      { text: '上移', onPress: () => onMove(-1) },
      { text: '下移', onPress: () => onMove(1) },
    ],
  ];
  return (
    <DialogLayer
      visible={visible}
      backdropColor="transparent"
      onPressBackdrop={closeCallback}
      onRequestClose={closeCallback}
      onDismiss={closeCallback}
    >
      <View style={[styles.bubble, place]}>
        <View style={[styles.pointer, { marginLeft: Math.max(6, Math.min(absoluteX - place.left - 8, WIDTH - 22)) }]} />
        <View style={styles.box}>
          {lines.map((actions, at) => (
            <View key={at} style={[styles.line, at > 0 && styles.parted]}>
              {actions.map(({ text, onPress }, i) => (
                <TouchableOpacity
                  key={text}
                  style={[styles.action, i > 0 && styles.divided]}
                  onPress={onPress}
                  accessibilityRole="button"
                >
                  <Text style={styles.text}>{text}</Text>
                </TouchableOpacity>
              ))}
            </View>
          ))}
        </View>
      </View>
    </DialogLayer>
  );
}

const parting = 'rgba(255,255,255,0.25)';

const styles = StyleSheet.create({
  bubble: { position: 'absolute', width: WIDTH },
  pointer: {
    width: 0,
    height: 0,
    borderWidth: 8,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: '#333333',
  },
  box: { borderRadius: 6, backgroundColor: '#333333' },
  line: { flexDirection: 'row' },
  parted: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: parting },
  action: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: parting },
  text: { fontSize: 14, color: whiteColor },
});
