import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { backgroundColor, dangerColor, dividerColor } from '../theme/colors';
import { fontSizes, spaces } from '../theme/sizes';
import { showLayer } from './overlays';
import { SlideModal } from './SlideModal';
import { Text } from './Text';

export interface ActionSheetOptions {
  title?: string;
  options: readonly string[];
  /** Position of the button that chooses nothing; it stands apart, at the bottom. */
  cancelIndex: number;
  /** Position of a button that can't be undone. */
  destructiveIndex?: number;
}

/** Offers choices from the bottom of the screen. Answers with the tapped one's position, or `cancelIndex`. */
export function showActionSheet(sheet: ActionSheetOptions): Promise<number> {
  return new Promise((resolve) => {
    showLayer((close) => {
      const choose = (index: number) => {
        close();
        resolve(index);
      };
      return <ActionSheet {...sheet} onChoose={choose} />;
    });
  });
}

function ActionSheet({
  title,
  options,
  cancelIndex,
  destructiveIndex,
  onChoose,
}: ActionSheetOptions & { onChoose: (index: number) => void }) {
  const { bottom } = useSafeAreaInsets();
  const cancel = () => onChoose(cancelIndex);
  const button = (index: number) => (
    <TouchableOpacity key={index} style={styles.button} onPress={() => onChoose(index)} accessibilityRole="button">
      <Text style={[styles.text, index === destructiveIndex && styles.destructive]}>{options[index]}</Text>
    </TouchableOpacity>
  );
  return (
    <SlideModal visible animationType="fade" onRequestClose={cancel} style={styles.backdrop}>
      <Pressable style={styles.outside} onPress={cancel} accessibilityLabel="关闭" />
      <View style={[styles.panel, { paddingBottom: bottom }]}>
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
      </View>
    </SlideModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.4)' },
  outside: { flex: 1, minHeight: 80 },
  panel: {
    flexShrink: 1,
    backgroundColor: '#fff',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  title: { textAlign: 'center', paddingTop: spaces.m, paddingBottom: spaces.s, paddingHorizontal: spaces.m },
  choices: { flexGrow: 0 },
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
