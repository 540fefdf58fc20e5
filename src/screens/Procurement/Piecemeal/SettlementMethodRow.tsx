import { StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import type { FieldRowProps } from '~/components/form/FieldRow';
import { FieldRow } from '~/components/form/FieldRow';
import { Text } from '~/components/text/Text';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface SettlementMethodRowProps extends Omit<FieldRowProps, 'value' | 'children'> {
  list: readonly { id: number; title: string; desc: string }[];
  value?: number;
  onChange: (id: number) => void;
}

/** The ways to pay, each with what it means. */
export const SettlementMethodRow = ({ list, value, onChange, ...row }: SettlementMethodRowProps) => (
  <FieldRow {...row} inline={false}>
    <View style={styles.options}>
      {list.map(({ id, title, desc }) => (
        <CheckBox key={id} checked={id === value} hitSlop={0} onPress={() => onChange(id)} style={styles.option}>
          <View style={styles.texts}>
            <Text>{title}</Text>
            <Text style={styles.desc}>{desc}</Text>
          </View>
        </CheckBox>
      ))}
    </View>
  </FieldRow>
);

const styles = StyleSheet.create({
  options: { flex: 1 },
  option: { paddingVertical: spaces.s },
  texts: { flex: 1, marginLeft: spaces.edge },
  desc: { marginTop: 2, fontSize: fontSizes.note, color: noteColor },
});
