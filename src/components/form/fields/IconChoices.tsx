import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import off from '~/assets/ic_checkbox_off.png';
import on from '~/assets/ic_checkbox_on.png';
import newOn from '~/assets/ic_problem_select.png';
import newOff from '~/assets/ic_problem_unselect.png';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../../text/Text';
import type { FieldValue } from '../types';
import { type FieldOption, isSame } from './options';

interface IconChoicesProps {
  options?: readonly FieldOption[] | null;
  value: FieldValue;
  onPick: (value: FieldValue) => void;
  newIcon?: boolean;
}

/** Options of which one is ticked. Short ones stand side by side. */
export const IconChoices = ({ options, value, onPick, newIcon }: IconChoicesProps) => (
  <View style={styles.choices} accessibilityRole="radiogroup">
    {options?.map((option, index) => {
      const isChosen = isSame(option.value, value);
      const [ticked, open] = newIcon ? [newOn, newOff] : [on, off];
      return (
        <TouchableOpacity
          key={index}
          style={styles.choice}
          onPress={() => onPick(option.value)}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
        >
          <Image source={isChosen ? ticked : open} style={styles.icon} />
          <Text style={styles.text}>{option.label}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  // Rows as high as a finger needs, without making the field's row higher.
  choices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spaces.m,
    marginVertical: -10,
  },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize },
  icon: { width: 16, height: 16, marginRight: spaces.s },
  text: { flexShrink: 1, maxWidth: 200, fontSize: fontSizes.title },
});
