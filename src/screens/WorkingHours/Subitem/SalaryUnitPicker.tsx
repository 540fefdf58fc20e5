import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { Row } from '~/components/layout/Row';
import { BottomSelectModal, type BottomSelectRef } from '~/components/pickers/BottomSelectModal';
import { Text } from '~/components/text/Text';
import { dividerColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getItem, setItem } from '~/utils/storage';

const rows = [
  ['平方米', '立方米', '吨', '米'],
  ['个', '次', '块', '组'],
];
const lastRows = [
  ['台', '捆', '宗'],
  ['项', '株', '其他'],
];
const OTHER = '其他';
const OWN_UNITS = 'historyUnit';
const MOST_KEPT = 20;

interface SalaryUnitPickerProps {
  defaultValue?: string;
  onSelect: (unit: string) => void;
  /** Opens the sheet. */
  children: ReactNode;
}

/** Chooses the unit by which work is paid, or takes one of the person's own. */
export function SalaryUnitPicker({ defaultValue, onSelect, children }: SalaryUnitPickerProps) {
  const sheet = useRef<BottomSelectRef>(null);
  const [isOwnOpen, setOwnOpen] = useState(false);
  const openOwn = () => {
    sheet.current?.handleBgPress();
    setOwnOpen(true);
  };
  return (
    <>
      <BottomSelectModal<string>
        ref={sheet}
        title="选择单位"
        height={44 + 4 * KEY_HEIGHT}
        defaultValue={defaultValue}
        onSelect={onSelect}
        renderOverlay={(select) => <Keypad unit={defaultValue} onConfirm={select} onOther={openOwn} />}
      >
        {children}
      </BottomSelectModal>
      <SlideModal visible={isOwnOpen} animationType="slide" onRequestClose={() => setOwnOpen(false)}>
        <OwnUnit
          onClose={() => setOwnOpen(false)}
          onSelect={(unit) => {
            onSelect(unit);
            setOwnOpen(false);
          }}
        />
      </SlideModal>
    </>
  );
}

interface KeypadProps {
  unit?: string;
  onConfirm: (unit: string) => void;
  onOther: () => void;
}

function Keypad({ unit = '', onConfirm, onOther }: KeypadProps) {
  const [pending, setPending] = useState(unit);
  const renderKeys = (words: string[]) => (
    <Row key={words[0]}>
      {words.map((word) => (
        <TouchableOpacity
          key={word}
          style={styles.key}
          onPress={() => (word === OTHER ? onOther() : setPending(word))}
          accessibilityRole="button"
          accessibilityState={{ selected: word === pending }}
        >
          <Text style={[styles.word, word === pending && styles.chosen]}>{word}</Text>
        </TouchableOpacity>
      ))}
    </Row>
  );
  return (
    <>
      {rows.map(renderKeys)}
      <Row>
        <View style={styles.three}>{lastRows.map(renderKeys)}</View>
        <TouchableOpacity style={styles.confirm} onPress={() => onConfirm(pending)} accessibilityRole="button">
          <Text style={styles.confirmText}>确定</Text>
        </TouchableOpacity>
      </Row>
    </>
  );
}

function OwnUnit({ onClose, onSelect }: { onClose: () => void; onSelect: (unit: string) => void }) {
  const [text, setText] = useState('');
  const [earlier, setEarlier] = useState<readonly string[]>([]);
  useEffect(() => {
    getItem<unknown>(OWN_UNITS).then((units) => {
      if (Array.isArray(units)) setEarlier(units.filter((unit) => typeof unit === 'string'));
    });
  }, []);

  const take = (typed: string) => {
    const unit = typed.trim();
    if (unit) setItem(OWN_UNITS, [unit, ...earlier.filter((one) => one !== unit)].slice(0, MOST_KEPT));
    onSelect(unit);
  };
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <Row style={styles.header}>
        <Button transparent onPress={onClose}>
          取消
        </Button>
        <AppTextInput
          autoFocus
          style={styles.input}
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => take(text)}
          placeholder="请输入你需要的单位"
          placeholderTextColor={placeholderTextColor}
          returnKeyType="done"
          maxLength={10}
        />
        <Button primary onPress={() => take(text)}>
          确认
        </Button>
      </Row>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.earlier}>
        {earlier.map((unit) => (
          <Button key={unit} light onPress={() => take(unit)} textStyle={styles.chosen}>
            {unit}
          </Button>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const KEY_HEIGHT = 53;

const styles = StyleSheet.create({
  key: {
    flex: 1,
    height: KEY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  word: { fontSize: 16 },
  chosen: { color: primaryColor },
  three: { flex: 3 },
  confirm: {
    flex: 1,
    height: 2 * KEY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
  },
  confirmText: { fontSize: fontSizes.title, color: whiteColor },
  page: { flex: 1, backgroundColor: whiteColor },
  header: {
    alignItems: 'center',
    paddingVertical: spaces.s,
    paddingRight: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  input: { flex: 1, minHeight: touchSize, marginRight: spaces.edge, fontSize: 16 },
  earlier: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.edge, padding: spaces.m },
});
