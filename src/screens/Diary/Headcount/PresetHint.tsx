import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Text } from '~/components/text/Text';
import { HEADER_HEIGHT } from '~/navigation/sizes';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import type { CountSheet } from './CountSheet';
import { useItemChoice } from './useItemChoice';

const WIDTH = 300;

/** Tells newcomers where the list comes from, and points at the button that changes it. */
export const PresetHint = observer(function PresetHint({ sheet }: { sheet: CountSheet }) {
  const { kind, needsHint } = sheet;
  const read = () => {
    sheet.hideHint();
    quietly(sheet.markHintRead());
  };
  return (
    <PopoverBubble
      visible={needsHint}
      top={HEADER_HEIGHT}
      right={spaces.edge}
      width={WIDTH}
      arrowsX={WIDTH - 48}
      dismissCallBack={() => sheet.hideHint()}
    >
      <View style={styles.ground}>
        <Text style={styles.text}>{kind.hint}</Text>
        <TouchableOpacity style={styles.button} onPress={read} accessibilityRole="button">
          <Text style={styles.read}>知道了</Text>
        </TouchableOpacity>
      </View>
    </PopoverBubble>
  );
});

const framed = (text: string): ComponentType<{ color?: string }> =>
  function FramedText({ color }) {
    return <Text style={[styles.framed, { color, borderColor: color }]}>{text}</Text>;
  };
const icons = { 工种: framed('增减工种'), 机械: framed('增减机械') };

/** Puts the way to the picker into the header. */
export function useChooseButton(sheet: CountSheet, color?: string) {
  const chooseItems = useItemChoice(sheet);
  useHeaderButton(
    `增减${sheet.kind.itemName}`,
    () =>
      chooseItems(() => {
        sheet.hideHint();
        quietly(sheet.markHintRead());
      }),
    { color, icon: icons[sheet.kind.itemName as keyof typeof icons] },
  );
}

const styles = StyleSheet.create({
  // The words of the form would shine through the long text.
  ground: { borderRadius: 5, backgroundColor: '#4D4D4D' },
  text: { padding: spaces.edge, paddingBottom: 0, fontSize: fontSizes.note, lineHeight: 20, color: whiteColor },
  button: {
    alignSelf: 'flex-end',
    minHeight: touchSize,
    minWidth: touchSize,
    paddingHorizontal: spaces.edge,
    justifyContent: 'center',
  },
  read: { fontWeight: 'bold', color: whiteColor },
  framed: { paddingVertical: spaces.xs, paddingHorizontal: spaces.s, borderWidth: 1, borderRadius: 14, fontSize: 13 },
});
