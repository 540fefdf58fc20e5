import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { backgroundColor, dangerColor, dividerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../text/Text';
import { showLayer } from './overlays';
import { SheetPopWindow } from './SheetPopWindow';
import { closingTime } from './useTurn';

interface ActionSheetOptions {
  title?: string;
  options: readonly string[];
  /** Position of the button that chooses nothing; it stands apart, at the bottom. */
  cancelIndex: number;
  /** Position of a button that can't be undone. */
  destructiveIndex?: number;
}

let isOpen = false;

/** Offers choices from the foot of the screen. Answers with the tapped one's position, or `cancelIndex`. */
export function showActionSheet(sheet: ActionSheetOptions): Promise<number> {
  // A quick second tap asks for nothing more.
  if (isOpen) return Promise.resolve(sheet.cancelIndex);
  isOpen = true;
  return new Promise((resolve) => {
    const choose = (index: number) => {
      isOpen = false;
      close();
      // What was chosen is often a camera or album of the phone.
      if (closingTime()) setTimeout(() => resolve(index), closingTime());
      else resolve(index);
    };
    const close = showLayer(
      () => <ActionSheet {...sheet} onChoose={choose} />,
      () => choose(sheet.cancelIndex),
    );
  });
}

function ActionSheet({
  title,
  options,
  cancelIndex,
  destructiveIndex,
  onChoose,
}: ActionSheetOptions & { onChoose: (index: number) => void }) {
  const button = (index: number) => (
    <TouchableOpacity key={index} style={styles.button} onPress={() => onChoose(index)} accessibilityRole="button">
      <Text style={[styles.text, index === destructiveIndex && styles.destructive]}>{options[index]}</Text>
    </TouchableOpacity>
  );
  return (
    <SheetPopWindow isVisible dismissCallBack={() => onChoose(cancelIndex)} appendViewStyles={styles.sheet}>
      {title ? (
        <Text note style={styles.title}>
          {title}
        </Text>
      ) : null}
      <ScrollView bounces={false} style={styles.choices}>
        {options.map((_, index) => (index === cancelIndex ? null : button(index)))}
      </ScrollView>
      <View style={styles.gap} />
      {button(cancelIndex)}
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%', borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  title: { textAlign: 'center', paddingTop: spaces.m, paddingBottom: spaces.s, paddingHorizontal: spaces.m },
  choices: { flexGrow: 0, flexShrink: 1 },
  button: {
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  text: { fontSize: fontSizes.title, textAlign: 'center' },
  destructive: { color: dangerColor },
  gap: { height: spaces.s, backgroundColor },
});
