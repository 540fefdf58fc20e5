import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { dangerColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';
import { useRunning } from '../hooks/useRunning';
import { Text } from '../text/Text';
import { Button } from './Button';
import { FooterButton } from './FooterButton';

export interface BarAction {
  text: string;
  onPress: () => unknown;
  /** Filled in place of outlined; the last one is, unless it says otherwise. */
  isMain?: boolean;
  /** An outlined one in red, for what can't be undone. */
  isDanger?: boolean;
}

interface ActionBarProps {
  actions: readonly (BarAction | false | undefined)[];
  disabled?: boolean;
  /** Above the buttons, such as how many rows are chosen, also those that a filter hides. */
  note?: string | false;
}

/** What can be done with a record, at the foot of its screen. One action runs at a time; a single one stands large. */
export function ActionBar({ actions, disabled, note }: ActionBarProps) {
  const [, run] = useRunning((error) => {
    throw error;
  });
  const shown = actions.filter((action) => !!action);
  if (!shown.length) return null;
  if (shown.length === 1 && !note) {
    const [{ text, onPress, isDanger, isMain = !isDanger }] = shown;
    return (
      <FooterButton
        text={text}
        bordered={!isMain}
        disabled={disabled}
        onPress={() => run(onPress)}
        buttonStyle={isDanger && { borderColor: dangerColor }}
        textStyle={isDanger && { color: dangerColor }}
      />
    );
  }
  return (
    <SafeAreaView edges={['bottom']} style={styles.ground}>
      {note ? <Text style={styles.note}>{note}</Text> : null}
      <View style={styles.bar}>
        {shown.map(({ text, onPress, isMain, isDanger }, index) => (
          <Button
            key={text}
            rounded
            disabled={disabled}
            bordered={!(isMain ?? (index === shown.length - 1 && !isDanger))}
            onPress={() => void run(onPress).catch(unlessExpected)}
            style={[styles.button, isDanger && { borderColor: dangerColor }]}
            textStyle={[styles.text, isDanger && { color: dangerColor }]}
          >
            {text}
          </Button>
        ))}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  ground: {
    backgroundColor: whiteColor,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  bar: { flexDirection: 'row', gap: spaces.s, padding: spaces.edge },
  note: { paddingTop: spaces.s, paddingHorizontal: spaces.edge, fontSize: fontSizes.note, color: grayTextColor },
  button: { flexGrow: 1, height: touchSize, paddingHorizontal: spaces.s },
  text: { fontSize: fontSizes.body },
});
