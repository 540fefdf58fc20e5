import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brightBlueColor } from '~/theme/colors';
import { Button } from '../../controls/Button';
import { SectionCard } from '../../layout/SectionCard';
import { CardHeader } from '../CardHeader';
import DatePickerField from './DatePickerField';
import InputRow from './InputRow';
import SelectField from './SelectField';

const firstBlock = [0];

/** The layout of an application for certificates. The template gives it no names, so the form collects nothing here. */
export default function CertificateSuite({ buttonText }: { buttonText?: string }) {
  const [blocks, setBlocks] = useState(firstBlock);
  return (
    <>
      <SectionCard>
        <CardHeader title="基础信息" />
        <InputRow label="占用项目" required placeholder="请输入占用项目" />
        <SelectField label="占用类型" required placeholder="请选择占用类型" />
        <DatePickerField label="预计使用日期" required placeholder="请选择日期" />
        <DatePickerField label="预计归还日期" required placeholder="请选择日期" />
      </SectionCard>
      {blocks.map((block, i) => (
        <SectionCard key={block}>
          <CardHeader
            title={blocks === firstBlock ? '证件' : `证件${i + 1}`}
            onDelete={blocks.length > 1 ? () => setBlocks(blocks.filter((one) => one !== block)) : undefined}
          />
          <SelectField label="证件类型" required placeholder="请选择证件类型" />
          <SelectField label="证件名称" required placeholder="请选择证件名称" />
          <SelectField label="证件所有人" required placeholder="请选择证件所有人" />
        </SectionCard>
      ))}
      <Button
        bordered
        block
        style={styles.add}
        textStyle={styles.addText}
        onPress={() => setBlocks([...blocks, Math.max(...blocks) + 1])}
      >
        {buttonText || '继续添加证件'}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  add: { minHeight: 36, height: 36, marginVertical: 12, marginHorizontal: 16, borderColor: brightBlueColor },
  addText: { fontSize: 15, color: brightBlueColor },
});
