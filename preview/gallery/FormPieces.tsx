import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonListBar } from '~/components/controls/ButtonListBar';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import CheckListRow from '~/components/form/fields/CheckListRow';
import FormDateField from '~/components/form/fields/FormDateField';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { Row } from '~/components/layout/Row';
import { VideoCaptureSheet } from '~/components/media/VideoCaptureSheet';
import { Text } from '~/components/text/Text';
import { ExceedQuantityCell } from '~/screens/Material/shared/ExceedQuantityCell';
import { Toast } from '~/utils/feedback';
import type { UploadedFile } from '~/utils/files';
import { file } from '../service/data/files';
import { Demo, DemoButton, DemoPage } from './Demo';

const signs = [
  { id: 1, title: '增加' },
  { id: -1, title: '减少' },
];

/** What business forms place by themselves, without a field type. */
export default function FormPieces() {
  const [sign, setSign] = useState<string | number | null>(1);
  const [counts, setCounts] = useState(['', '12', '360']);
  const [photos, setPhotos] = useState([file('二层钢筋绑扎.jpg'), file('验收记录.pdf'), file('模板支撑.jpg')]);
  const [help, setHelp] = useState<(UploadedFile | string)[]>([]);
  const [isFilming, setFilming] = useState(false);
  const input = (i: number) => ({
    value: counts[i],
    onChange: (text: string) => setCounts(counts.map((count, n) => (n === i ? text : count))),
    keyboardType: 'numeric' as const,
    unit: '吨',
    itemStyle: styles.input,
  });
  return (
    <DemoPage>
      <Demo title="AccentSectionHeader">
        <AccentSectionHeader label="内容明细" right={<Text note>共 3 项</Text>} />
        <AccentSectionHeader label="设备进出场及安装拆卸费用明细（含塔吊、施工升降机）" isBottomBorder={false} />
      </Demo>
      <Demo title="CheckListRow、FormDateField">
        <CheckListRow label="类型" required list={signs} value={sign} onChange={setSign} noBorder={false} />
        <CheckListRow label="类型" newIcon list={signs} noBorder={false} />
        <FormDateField label="计划付款日期" required placeholder="请选择" />
      </Demo>
      <Demo title="ExceedQuantityCell">
        <ExceedQuantityCell count={120} record={{ unitName: '吨' }} />
        <ExceedQuantityCell count={0} unit="m³" />
        <ExceedQuantityCell />
        <ExceedQuantityCell count={-3} hasCheck unit="吨" />
        <ExceedQuantityCell count={125} unit="吨" differCount={5} />
      </Demo>
      <Demo title="StockQuantityInput">
        <Row style={styles.inputs}>
          <StockQuantityInput {...input(0)} />
          <StockQuantityInput {...input(1)} showInventory data={{ inventory: 86 }} />
          <StockQuantityInput {...input(2)} isRed onAlert={() => Toast.show('超出库存')} />
        </Row>
      </Demo>
      <Demo title="ImagePickerField">
        <Row style={styles.inputs}>
          <ImagePickerField value={photos} onChange={setPhotos} />
          <ImagePickerField value={photos} preview hintText="照片时间异常" />
          <ImagePickerField preview />
          <ImagePickerField preview isIcon />
          <ImagePickerField isBig />
        </Row>
      </Demo>
      <Demo title="PictureUploadField 带拍摄说明">
        <PictureUploadField
          label="材料进场照"
          value={help}
          onChange={setHelp}
          photoHelpTitle="材料进场照"
          photoHelpView={<Text style={styles.advice}>请拍清车牌、材料标牌和整车材料。</Text>}
        />
      </Demo>
      <Demo title="ButtonListBar">
        <ButtonListBar
          buttonList={['从合同添加', '手动添加'].map((buttonName) => ({
            buttonName,
            onPress: () => Toast.show(buttonName),
          }))}
        />
      </Demo>
      <Demo title="VideoCaptureSheet">
        <DemoButton text="拍摄视频" onPress={() => setFilming(true)} />
        <VideoCaptureSheet
          visible={isFilming}
          title="材料进场视频"
          centerView={<Text style={styles.advice}>请从车牌拍起，再绕车一周，最后拍清材料标牌。</Text>}
          onSave={() => Toast.show('开始拍摄')}
          onClose={() => setFilming(false)}
        />
      </Demo>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  inputs: { gap: 12, alignItems: 'center' },
  input: { width: 104 },
  advice: { padding: 24, lineHeight: 22 },
});
