import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { alignWheels, type WheelData } from '~/utils/wheel';
import { SheetPopWindow } from '../dialogs/SheetPopWindow';
import { Text } from '../text/Text';
import { WheelColumns } from './WheelColumns';

/** Red, green and blue up to 255, opacity up to 1. */
type Colour = [number, number, number, number];

export interface PickerLook {
  pickerTitleText?: string;
  pickerConfirmBtnText?: string;
  pickerCancelBtnText?: string;
  pickerConfirmBtnColor?: Colour;
  pickerCancelBtnColor?: Colour;
  pickerBg?: Colour;
  pickerToolBarBg?: Colour;
  pickerToolBarFontSize?: number;
  /** Longer labels are cut. */
  pickerTextEllipsisLen?: number;
}

interface PickerSheetProps extends PickerLook {
  data: WheelData;
  /** The values at which the wheels open. */
  start: readonly string[];
  /** Both are told the labels that the wheels stand at, and their values. */
  onConfirm: (labels: string[], values: string[]) => void;
  onCancel: (labels: string[], values: string[]) => void;
}

/** Wheels at the foot of the screen, with the buttons that end the choice above them. */
export function PickerSheet({
  data,
  start,
  onConfirm,
  onCancel,
  pickerTitleText = '请选择年月日',
  pickerConfirmBtnText = '确定',
  pickerCancelBtnText = '取消',
  pickerConfirmBtnColor = [255, 255, 255, 1],
  pickerCancelBtnColor = [18, 18, 18, 1],
  pickerBg = [255, 255, 255, 1],
  pickerToolBarBg = [255, 255, 255, 1],
  pickerToolBarFontSize = 18,
  pickerTextEllipsisLen = 20,
}: PickerSheetProps) {
  const [value, setValue] = useState(start);
  const { labels, picked } = alignWheels(data, value);
  const cancel = () => onCancel(labels, picked);
  const fontSize = pickerToolBarFontSize;
  return (
    <SheetPopWindow isVisible dismissCallBack={cancel} appendViewStyles={{ backgroundColor: css(pickerBg) }}>
      <View style={[styles.toolBar, { backgroundColor: css(pickerToolBarBg) }]}>
        <TouchableOpacity style={styles.button} onPress={cancel} accessibilityRole="button">
          <Text style={{ fontSize, color: css(pickerCancelBtnColor) }}>{pickerCancelBtnText}</Text>
        </TouchableOpacity>
        <Text numberOfLines={1} style={[styles.title, { fontSize }]}>
          {pickerTitleText}
        </Text>
        <TouchableOpacity style={styles.button} onPress={() => onConfirm(labels, picked)} accessibilityRole="button">
          <Text style={[styles.confirm, { fontSize, color: css(pickerConfirmBtnColor) }]}>{pickerConfirmBtnText}</Text>
        </TouchableOpacity>
      </View>
      <WheelColumns data={data} value={picked} onChange={setValue} maxLength={pickerTextEllipsisLen} height={220} />
    </SheetPopWindow>
  );
}

const css = (colour: Colour) => `rgba(${colour.join(',')})`;

const styles = StyleSheet.create({
  toolBar: { flexDirection: 'row', alignItems: 'center', padding: spaces.xs },
  title: { flex: 1, textAlign: 'center', fontWeight: 'bold' },
  button: { minHeight: touchSize, minWidth: 72, alignItems: 'center', justifyContent: 'center' },
  confirm: {
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: primaryColor,
  },
});
