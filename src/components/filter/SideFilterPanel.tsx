import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { normalColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { Button } from '../controls/Button';
import { TwoButtonBar } from '../controls/TwoButtonBar';
import { SlideModal, type SlideModalProps } from '../dialogs/SlideModal';
import { NavigationBar } from '../headers/NavigationBar';
import { useFollowing } from '../hooks/useFollowing';
import { Text } from '../text/Text';

type OptionValue = string | number;

interface SideFilterGroup {
  key: string;
  title: string;
  /** A value that is 0 or empty can't be chosen. */
  list: readonly { label: string; value: OptionValue }[];
  multiple?: boolean;
  /** Leaves out the button "全部". */
  noAll?: boolean;
}

/** The chosen value of each group, or its list of them; a group without an entry filters nothing. */
export type SideFilterChoices = Readonly<Record<string, OptionValue | readonly OptionValue[] | undefined>>;

interface SideFilterPanelProps extends Omit<SlideModalProps, 'children'> {
  list: readonly SideFilterGroup[];
  value?: SideFilterChoices;
  onConfirm: (choices: SideFilterChoices) => void;
  onClose: () => void;
}

const nothing: SideFilterChoices = {};

/** A full screen of filters. Its owner closes it. */
export function SideFilterPanel({ list, value = nothing, onConfirm, onClose, ...modal }: SideFilterPanelProps) {
  const [choices, setChoices] = useFollowing(value);
  const { width } = useWindowDimensions();
  const buttonStyle = [styles.button, { width: (width - 64) / 3 }];

  const giveUp = () => {
    setChoices(value);
    onClose();
  };
  const choose = (key: string, choice?: SideFilterChoices[string]) => {
    const { [key]: _, ...others } = choices;
    setChoices(isChosen(choice) ? { ...others, [key]: choice } : others);
  };
  const tap = ({ key, multiple }: SideFilterGroup, option: OptionValue) => {
    if (!multiple) return choose(key, option);
    const chosen = listOf(choices[key]);
    choose(key, chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option]);
  };

  return (
    <SlideModal animationType="slide" {...modal} onRequestClose={giveUp}>
      <View style={styles.page}>
        <NavigationBar
          title="筛选"
          rightButton={
            <TouchableOpacity
              style={styles.close}
              onPress={giveUp}
              accessibilityRole="button"
              accessibilityLabel="关闭"
            >
              <X color={normalColor} size={22} />
            </TouchableOpacity>
          }
        />
        <ScrollView style={styles.groups}>
          {list.map((group) => (
            <View key={group.key} style={styles.group}>
              <Text style={styles.title}>{group.title}</Text>
              <View style={styles.options}>
                {!group.noAll && (
                  <Button
                    light
                    primary={!isChosen(choices[group.key])}
                    style={buttonStyle}
                    onPress={() => choose(group.key)}
                  >
                    全部
                  </Button>
                )}
                {group.list.map((option) => (
                  <Button
                    key={option.value}
                    light
                    primary={listOf(choices[group.key]).includes(option.value)}
                    style={buttonStyle}
                    onPress={() => tap(group, option.value)}
                  >
                    {option.label}
                  </Button>
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
        <TwoButtonBar
          leftText="重置"
          rightText="确定"
          leftProps={{ light: true, primary: false }}
          onLeft={() => {
            // The owner's new value may equal its old one, and then wouldn't clear them.
            setChoices(nothing);
            onConfirm({});
          }}
          onRight={() => onConfirm(choices)}
        />
      </View>
    </SlideModal>
  );
}

const listOf = (choice: SideFilterChoices[string]) => (choice ? [choice].flat() : []) as OptionValue[];
const isChosen = (choice: SideFilterChoices[string]) => listOf(choice).length > 0;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  close: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  groups: { flex: 1 },
  group: { gap: spaces.edge, padding: spaces.m },
  title: { fontWeight: 'bold' },
  button: { alignSelf: 'stretch', paddingVertical: spaces.s, paddingHorizontal: spaces.xs },
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spaces.edge, columnGap: spaces.m },
});
