import equal from 'fast-deep-equal';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Button } from '../../../components/controls/Button';
import { FooterButton } from '../../../components/controls/FooterButton';
import { HeaderWithCancelTitle } from '../../../components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '../../../components/dialogs/SheetPopWindow';
import CheckListRow from '../../../components/form/fields/CheckListRow';
import InputRow from '../../../components/form/fields/InputRow';
import type { FormValues } from '../../../components/form/types';
import { Row } from '../../../components/layout/Row';
import { Text } from '../../../components/text/Text';
import { isIOS } from '../../../native/platform';
import type { OtherFeeItem } from '../../../services/purchaseOrder';
import { containerBackgroundColor, dangerColor, grayTextColor } from '../../../theme/colors';
import { fontSizes, spaces } from '../../../theme/sizes';
import { isEmpty } from '../../Material/shared/rows';
import type { FeeKeys } from './otherFees';
import { sumSymbols } from './otherFees';

export interface OtherFeeEditorProps extends FeeKeys {
  visible: boolean;
  data?: readonly OtherFeeItem[] | null;
  title?: string;
  subTitle?: string;
  unit?: string;
  affirmCallBack: (lines: OtherFeeItem[]) => void;
  cancelCallBack: () => void;
}

/** Edits copies of the lines: nothing reaches the form before "保存". */
export function OtherFeeEditor({ visible, title, cancelCallBack, ...lines }: OtherFeeEditorProps) {
  const { height } = useWindowDimensions();
  return (
    <SheetPopWindow
      avoidKeyboard
      isVisible={visible}
      dismissCallBack={cancelCallBack}
      appendViewStyles={{ maxHeight: height - (isIOS() ? 350 : 300) }}
    >
      <HeaderWithCancelTitle title={title || '其他事项'} dismissCallBack={cancelCallBack} />
      {visible && <Lines {...lines} />}
    </SheetPopWindow>
  );
}

let lastKey = 0;
const keyed = (fee: FormValues = {}) => ({ key: ++lastKey, fee });
const toWorkOn = (data: OtherFeeEditorProps['data']) => (data?.length ? data.map((fee) => keyed(fee)) : [keyed()]);

function Lines({
  data,
  subTitle,
  unit = '元',
  typeKey = 'sumSymbol',
  labelKey = 'name',
  valueKey = 'amount',
  affirmCallBack,
}: Omit<OtherFeeEditorProps, 'visible' | 'title' | 'cancelCallBack'>) {
  const [given, setGiven] = useState(data);
  const [lines, setLines] = useState(() => toWorkOn(data));
  const [error, setError] = useState('');
  const list = useRef<ScrollView>(null);
  const shownCount = useRef(lines.length);
  if (!equal(given, data)) {
    setGiven(data);
    setLines(toWorkOn(data));
  }

  const change = (key: number, fields: FormValues) =>
    setLines((all) => all.map((line) => (line.key === key ? { key, fee: { ...line.fee, ...fields } } : line)));
  const followNewLine = () => {
    if (lines.length > shownCount.current) list.current?.scrollToEnd();
    shownCount.current = lines.length;
  };
  const save = () => {
    const fees = lines.map(({ fee }) => ({ ...fee }));
    if (fees.some((fee) => !fee[typeKey] || isEmpty(fee[labelKey]) || isEmpty(fee[valueKey]))) setError('请完善信息');
    else affirmCallBack(fees);
  };

  return (
    <>
      <ScrollView
        ref={list}
        style={styles.list}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={followNewLine}
      >
        {lines.map(({ key, fee }, index) => (
          <View key={key}>
            <Row style={styles.bar}>
              <Text style={styles.number}>{`${subTitle || '事项'}${index + 1}`}</Text>
              <TouchableOpacity
                hitSlop={12}
                onPress={() => setLines(lines.filter((line) => line.key !== key))}
                accessibilityRole="button"
              >
                <Text style={styles.remove}>删除此条</Text>
              </TouchableOpacity>
            </Row>
            <CheckListRow
              {...row}
              label="类型"
              list={sumSymbols}
              value={Number(fee[typeKey]) || undefined}
              onChange={(sign) => change(key, { [typeKey]: sign })}
            />
            <InputRow
              {...row}
              label="名称"
              placeholder="如运费、优惠、抹零"
              maxLength={100}
              value={fee[labelKey]}
              onChange={(name) => change(key, { [labelKey]: name })}
            />
            <InputRow
              {...row}
              isNumDot
              label="金额"
              placeholder="请输入"
              keyboardType="numeric"
              maxLength={10}
              unit={unit}
              value={fee[valueKey]}
              onChange={(amount) => change(key, { [valueKey]: amount })}
            />
          </View>
        ))}
        <Button bordered block style={styles.add} onPress={() => setLines([...lines, keyed()])}>
          + 继续添加
        </Button>
      </ScrollView>
      {error ? <Text style={styles.error}>{error}</Text> : null}
      <FooterButton text="保存" onPress={save} />
    </>
  );
}

const row = { required: true, noBorder: false };

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  bar: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    backgroundColor: containerBackgroundColor,
  },
  number: { fontSize: fontSizes.note, color: grayTextColor },
  remove: { fontSize: fontSizes.note, color: dangerColor },
  add: { margin: spaces.m },
  error: { paddingVertical: spaces.xs, textAlign: 'center', fontSize: fontSizes.note, color: dangerColor },
});
