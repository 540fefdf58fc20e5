import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { FooterButton } from '../../../components/controls/FooterButton';
import { DialogLayer } from '../../../components/dialogs/DialogLayer';
import { HeaderWithCancelTitle } from '../../../components/dialogs/HeaderWithCancelTitle';
import { FieldRow } from '../../../components/form/FieldRow';
import InputRow from '../../../components/form/fields/InputRow';
import { Row } from '../../../components/layout/Row';
import { Text } from '../../../components/text/Text';
import { isIOS } from '../../../native/platform';
import { navigate } from '../../../navigation/navigate';
import type { MaterialRow } from '../../../services/material';
import { dangerColor, grayTextColor, newBackgroundColor, primaryColor, whiteColor } from '../../../theme/colors';
import { fontSizes, spaces, touchSize } from '../../../theme/sizes';
import { Cancelled } from '../../../utils/feedback';

interface RepairItemsEditorProps {
  /** The rows of one leased item that have a repair already. */
  data: readonly MaterialRow[];
  affirmCallBack: (entries: MaterialRow[]) => void;
  cancelCallBack: () => void;
}

/** What was repaired on a leased item, and how many of it. The sheet is there as long as it is drawn. */
export function RepairItemsEditor({ data, affirmCallBack, cancelCallBack }: RepairItemsEditorProps) {
  const { height } = useWindowDimensions();
  const [entries, setEntries] = useState<MaterialRow[]>(data.length ? [...data] : [{}]);
  const [isRefused, setRefused] = useState(false);
  const list = useRef<ScrollView>(null);
  const shown = useRef(0);

  const change = (index: number, members: MaterialRow) =>
    setEntries((before) => before.map((entry, at) => (at === index ? { ...entry, ...members } : entry)));
  const choose = (index: number) =>
    navigate('SelectRepairContent', {
      callBack: (repairName) => change(index, { repairName }),
      selectedList: JSON.stringify(entries.filter(({ repairName }) => repairName)),
    });
  const save = () => {
    if (entries.every(({ repairName, count }) => repairName && count)) return affirmCallBack(entries);
    setRefused(true);
    throw new Cancelled('请完善信息');
  };

  const look = { required: true, noBorder: false, isSpace: false, showHint: isRefused };
  const labelStyle = isRefused && styles.refused;
  return (
    <DialogLayer
      visible
      animationType="slide"
      avoidKeyboard
      onPressBackdrop={cancelCallBack}
      onRequestClose={cancelCallBack}
      style={styles.layer}
    >
      <View style={[styles.sheet, { maxHeight: height - (isIOS() ? 350 : 300) }]}>
        <HeaderWithCancelTitle title="添加维修内容" dismissCallBack={cancelCallBack} />
        <ScrollView
          ref={list}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => {
            if (entries.length > shown.current) list.current?.scrollToEnd();
            shown.current = entries.length;
          }}
        >
          {entries.map((entry, index) => (
            <View key={index}>
              <Row style={styles.heading}>
                <Text style={styles.place}>维修项{index + 1}</Text>
                <TouchableOpacity
                  style={styles.delete}
                  onPress={() => setEntries(entries.filter((_, at) => at !== index))}
                  accessibilityRole="button"
                >
                  <Text style={styles.deleteText}>删除此条</Text>
                </TouchableOpacity>
              </Row>
              <View style={styles.fields}>
                <FieldRow
                  {...look}
                  label="维修项"
                  labelStyle={labelStyle}
                  hasArrow
                  value={entry.repairName as string | undefined}
                  onPress={() => choose(index)}
                />
                <InputRow
                  {...look}
                  label="维修数量"
                  labelStyle={labelStyle}
                  placeholder="请输入"
                  keyboardType="numeric"
                  isNumDot
                  value={entry.count}
                  onChange={(count) => change(index, { count })}
                />
              </View>
            </View>
          ))}
          <TouchableOpacity style={styles.add} onPress={() => setEntries([...entries, {}])} accessibilityRole="button">
            <Text style={styles.addText}>继续添加</Text>
          </TouchableOpacity>
        </ScrollView>
        <FooterButton text="保存" onPress={save} />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { width: '100%', backgroundColor: whiteColor, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  heading: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: spaces.m,
    backgroundColor: newBackgroundColor,
  },
  place: { fontSize: fontSizes.note, color: grayTextColor },
  delete: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.m },
  deleteText: { fontSize: fontSizes.note, color: dangerColor },
  fields: { paddingHorizontal: spaces.m },
  refused: { color: dangerColor },
  add: { minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  addText: { fontSize: fontSizes.body, color: primaryColor },
});
