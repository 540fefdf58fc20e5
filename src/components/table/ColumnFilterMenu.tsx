import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { isIOS } from '~/native/platform';
import { dividerColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { Button } from '../controls/Button';
import { CheckBox } from '../controls/CheckBox';
import { Popover } from '../dialogs/Popover';
import { useScreenSize } from '../hooks/useScreenSize';

export type FilterValue = string | number;

interface ColumnFilterMenuProps {
  actions: readonly { value: FilterValue; label: ReactNode; disabled?: boolean }[];
  value: readonly FilterValue[];
  /** Gets what was chosen once it is confirmed. */
  onChange: (value: FilterValue[]) => void;
  /** What opens the list when pressed. */
  children: ReactNode;
}

/** A list to tick that opens at an element. */
export function ColumnFilterMenu({ actions, value, onChange, children }: ColumnFilterMenuProps) {
  const { width, height } = useScreenSize();
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState(value);
  useEffect(() => setChosen(value), [value]);

  const toggle = (one: FilterValue) =>
    setChosen((last) => (last.includes(one) ? last.filter((other) => other !== one) : [...last, one]));
  const cancel = () => {
    setChosen(value);
    setOpen(false);
  };
  const confirm = () => {
    onChange([...chosen]);
    setOpen(false);
  };

  const aroundList = height > width ? 300 : isIOS() ? 150 : 200;
  return (
    <>
      <TouchableOpacity
        ref={anchor}
        onPress={() => setOpen(true)}
        accessibilityRole="button"
        accessibilityLabel="选择显示的列"
      >
        {children}
      </TouchableOpacity>
      <Popover visible={isOpen} anchor={anchor} onClose={() => setOpen(false)}>
        <ScrollView style={{ flexGrow: 0, maxHeight: height - aroundList }}>
          {actions.map((action) => (
            <CheckBox
              key={action.value}
              checked={chosen.includes(action.value)}
              onPress={action.disabled ? undefined : () => toggle(action.value)}
              hitSlop={0}
              style={[styles.option, action.disabled && styles.disabled]}
            >
              {action.label}
            </CheckBox>
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <Button transparent onPress={cancel}>
            取消
          </Button>
          <Button transparent onPress={confirm}>
            确认
          </Button>
        </View>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: touchSize, minWidth: 200, paddingHorizontal: spaces.m },
  disabled: { opacity: 0.4 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
});
