import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { layerTop } from '../dialogs/Popover';
import { useFollowing } from '../hooks/useFollowing';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';
import { FilterPopup, type Place } from './FilterPopup';
import { type FieldItem, type FilterValues, getSearchValue, getShowValue } from './fields';
import { SortCaret } from './SortCaret';

export type { FieldItem, FilterValues };

export interface FilterBarProps {
  fields: readonly FieldItem[];
  /** Told after every change: the request parameters of all fields, and what the fields hold. */
  onConfirm?: (parameters: Record<string, unknown>, values: FilterValues) => void;
  style?: StyleProp<ViewStyle>;
  /** What the fields hold at first, or from now on. */
  data?: FilterValues;
}

const unmeasured: Place = { width: 0, height: 0, pageX: 0, pageY: 0 };
const nothing: FilterValues = {};

/** The filters above a list; each opens its editor below the bar. */
export function FilterBar({ fields, onConfirm, style, data }: FilterBarProps) {
  const [values, setValues] = useFollowing(data, (given) => given ?? nothing);
  const [openKey, setOpenKey] = useState<string>();
  const [place, setPlace] = useState(unmeasured);
  const box = useRef<View>(null);
  const latest = useRef(values);
  latest.current = values;

  const measure = useCallback(() => {
    box.current?.measureInWindow((pageX, top, width, height) =>
      setPlace({ width, height, pageX, pageY: top + layerTop() }),
    );
  }, []);
  useFocusEffect(measure);

  // A screen may set a value long after the tap, when others and the screen itself have changed.
  const change = useStable((key: string, value?: unknown) => {
    const next = { ...latest.current, [key]: value };
    latest.current = next;
    setValues(next);
    onConfirm?.(getSearchValue(next, fields), next);
  });

  const tap = (field: FieldItem) => {
    if (field.onPress) {
      field.onPress(values[field.key], (value) => change(field.key, value));
      return;
    }
    measure();
    setOpenKey(field.key === openKey ? undefined : field.key);
  };

  const openField = fields.find((field) => field.key === openKey);
  const cells = fields.map((field) => (
    <FilterCell
      key={field.key}
      field={field}
      value={values[field.key]}
      isOpen={field === openField}
      onPress={() => tap(field)}
    />
  ));

  return (
    <View style={[styles.outer, style]}>
      <View ref={box} style={styles.bar} onLayout={measure} collapsable={false}>
        {cells}
      </View>
      {openField && (
        <FilterPopup
          visible
          layout={place}
          data={openField}
          value={values[openField.key]}
          onConfirm={(value) => {
            setOpenKey(undefined);
            change(openField.key, value);
          }}
          onCancel={() => setOpenKey(undefined)}
        >
          <View style={styles.bar}>{cells}</View>
        </FilterPopup>
      )}
    </View>
  );
}

interface FilterCellProps {
  field: FieldItem;
  value: unknown;
  isOpen: boolean;
  onPress: () => void;
}

function FilterCell({ field, value, isOpen, onPress }: FilterCellProps) {
  const color = { color: isOpen || value ? primaryColor : grayTextColor };
  return (
    <TouchableOpacity
      style={[styles.cell, { flex: field.flex ?? 1 }]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
    >
      <Text numberOfLines={1} style={[styles.text, color]}>
        {getShowValue(field, value)}
      </Text>
      <SortCaret selected={isOpen} selectStyle={color} unSelectStyle={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  outer: { marginBottom: spaces.s, backgroundColor: 'white' },
  bar: { flexDirection: 'row', backgroundColor: 'white' },
  cell: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.xs,
  },
  text: { flexShrink: 1, maxWidth: '90%' },
});
