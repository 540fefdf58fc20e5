import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { OrganizationMember } from '~/services/Organization/organization';
import type { WatermarkField } from '~/stores/SiteCircle/watermarks';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, normalColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { WatermarkTextSheet } from './WatermarkTextSheet';
import { valueText } from './watermarkLines';

interface WatermarkFieldRowProps
  extends Pick<WatermarkField, 'label' | 'comType' | 'dataKey' | 'placeholder' | 'nameKey'> {
  value?: unknown;
  /** Also holds while another screen covers the form. */
  onChange: (value: unknown) => void;
  checked: boolean;
  onChecked: (dataKey: string, isOn: boolean) => void;
}

const withoutChevron = ['currentUser', 'currentWeather', 'currentDate', 'currentLocation'];

/** A line of the watermark: whether it is shown, and what it says. */
export function WatermarkFieldRow({ checked, onChecked, value, onChange, ...field }: WatermarkFieldRowProps) {
  const { label, comType, dataKey, placeholder } = field;
  const { cameraStore } = useStores();
  const [isTyping, setTyping] = useState(false);
  const [, run] = useRunning();
  const shown = comType === 'currentDate' && !value ? Date.now() : value;

  const read = async (key: 'currentWeather' | 'currentLocation') => {
    // Without an answer the row stays as it was.
    const answer = await cameraStore.readAgain(key).catch(() => undefined);
    if (answer) onChange(answer);
  };
  const press = async () => {
    if (comType === 'currentUser') return;
    if (comType === 'currentDate') return onChange(Date.now());
    if (comType === 'currentWeather' || comType === 'currentLocation') return read(comType);
    if (comType !== 'selectSinglePerson') return setTyping(true);
    push('Organization', {
      title: `选择${label}`,
      checkedList: value ? [value as OrganizationMember] : [],
      confirm: ([person]) => onChange(person && { userId: person.userId, userName: person.userName }),
    });
  };

  return (
    <View style={styles.row}>
      <SwitchToggle
        value={checked}
        onValueChange={(isOn) => onChecked(dataKey, isOn)}
        accessibilityLabel={`显示${label}`}
        style={styles.switch}
      />
      <TouchableOpacity
        style={styles.content}
        disabled={!checked}
        onPress={() => void run(press)}
        accessibilityRole="button"
        accessibilityLabel={label}
      >
        <Text style={[styles.label, !checked && styles.off]}>{label}</Text>
        <Text numberOfLines={1} style={[styles.value, !checked && styles.off]}>
          {valueText(field as WatermarkField, shown)}
        </Text>
        {checked && !withoutChevron.includes(comType) && <ChevronRight size={20} color={grayColor} />}
      </TouchableOpacity>
      {isTyping && (
        <WatermarkTextSheet
          visible
          label={label}
          placeholder={placeholder}
          value={value as string}
          onCancel={() => setTyping(false)}
          onSubmit={(text) => {
            setTyping(false);
            onChange(text);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    marginHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  switch: { alignSelf: 'center' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  label: { fontSize: fontSizes.body, color: normalColor },
  value: { flex: 1, marginLeft: spaces.edge, fontSize: fontSizes.body, color: normalColor, textAlign: 'right' },
  off: { color: noteColor },
});
