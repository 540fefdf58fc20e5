import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { FooterButton } from '~/components/controls/FooterButton';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { FieldRow } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { grayTextColor, newBackgroundColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';

export const DESIGNATED = 1;
export const EVERYBODY = 2;

export interface CirculateInfo {
  circulatePersonSelected: typeof DESIGNATED | typeof EVERYBODY;
  circulatePerson?: PickedPerson[];
}

/** Who gets to read the document. */
export function CirculateField({ value, onChange, ...row }: FieldComponentProps<CirculateInfo>) {
  const { circulatePersonSelected: choice = EVERYBODY, circulatePerson = [] } = value ?? {};
  const option = (circulatePersonSelected: CirculateInfo['circulatePersonSelected'], text: string) => (
    <CheckBox
      checked={choice === circulatePersonSelected}
      onPress={() => onChange?.({ circulatePersonSelected, circulatePerson })}
    >
      {text}
    </CheckBox>
  );
  const pick = () =>
    navigate('Organization', {
      multi: true,
      title: '选择传阅人员',
      checkedList: circulatePerson,
      confirm: (people) => onChange?.({ circulatePersonSelected: DESIGNATED, circulatePerson: people }),
    });
  return (
    <FieldRow {...row} inline={false}>
      <View style={styles.options}>
        {option(EVERYBODY, '全部')}
        {option(DESIGNATED, '指定人员')}
        {choice === DESIGNATED && (
          <TouchableOpacity style={styles.people} onPress={pick} accessibilityRole="button">
            <Text style={styles.link} numberOfLines={1}>
              {circulatePerson.length
                ? `${circulatePerson[0].userName ?? ''}等${circulatePerson.length}人`
                : '选择人员'}
            </Text>
            <Chevron />
          </TouchableOpacity>
        )}
      </View>
    </FieldRow>
  );
}

export const SwitchField = ({ value, onChange, ...row }: FieldComponentProps<boolean>) => (
  <FieldRow {...row}>
    <SwitchToggle style={styles.switch} value={value} onValueChange={onChange} accessibilityLabel={row.label} />
  </FieldRow>
);

/** One of the types used before, or a new one. */
export function DocTypeField({
  value,
  onChange,
  list = [],
  ...row
}: FieldComponentProps<string> & { list?: readonly string[] }) {
  const [isOpen, setOpen] = useState(false);
  const isFocused = useIsFocused();
  return (
    <>
      <FieldRow hasArrow {...row} value={value} onPress={() => setOpen(true)} />
      {isOpen && isFocused && (
        <DocTypePopup
          title={row.label}
          list={list}
          defaultValue={value}
          onCancel={() => setOpen(false)}
          onConfirm={(type) => {
            setOpen(false);
            onChange?.(type);
          }}
        />
      )}
    </>
  );
}

const LONGEST_TYPE = 99;

interface DocTypePopupProps {
  title?: string;
  list: readonly string[];
  defaultValue?: string;
  onConfirm: (type: string) => void;
  onCancel: () => void;
}

function DocTypePopup({ title = '类型', list, defaultValue = '', onConfirm, onCancel }: DocTypePopupProps) {
  const [text, setText] = useState(defaultValue);
  const names = list.filter(Boolean);
  return (
    <SheetPopWindow isVisible avoidKeyboard dismissCallBack={onCancel}>
      <View style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        <TouchableOpacity style={styles.cancel} onPress={onCancel} accessibilityRole="button">
          <Text style={styles.heading}>取消</Text>
        </TouchableOpacity>
      </View>
      <View style={styles.sheet}>
        {names.length > 0 && (
          <>
            <Text style={styles.heading}>{`历史${title}（请选择）`}</Text>
            <ScrollView style={styles.history} contentContainerStyle={styles.chips} keyboardShouldPersistTaps="handled">
              {names.map((name) => (
                <Button
                  key={name}
                  light={name !== defaultValue}
                  disabled={name.length > LONGEST_TYPE - text.length}
                  style={styles.chip}
                  textStyle={styles.chipText}
                  onPress={() => onConfirm(name)}
                >
                  {name}
                </Button>
              ))}
            </ScrollView>
          </>
        )}
        <Text style={styles.heading}>{`找不到你要的${title}？`}</Text>
        <AppTextInput
          style={styles.input}
          placeholder="请输入"
          maxLength={LONGEST_TYPE}
          value={text}
          onChangeText={setText}
        />
      </View>
      <FooterButton text="提交" onPress={() => onConfirm(text)} />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  options: { flex: 1, minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: 24 },
  people: { flex: 1, height: touchSize, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  link: { flexShrink: 1, fontSize: 14, color: primaryColor },
  switch: { marginLeft: 'auto' },
  header: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 17, fontWeight: 'bold' },
  cancel: { position: 'absolute', left: 0, padding: 16 },
  sheet: { gap: 12, padding: 16, paddingTop: 8 },
  heading: { fontSize: 14, color: grayTextColor },
  history: { maxHeight: 180 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingBottom: 8 },
  chip: { maxWidth: '100%', height: 'auto', minHeight: 36 },
  chipText: { fontSize: 14 },
  input: { height: 44, paddingHorizontal: 12, borderRadius: 8, fontSize: 15, backgroundColor: newBackgroundColor },
});
