import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { TableBox } from '~/components/layout/Frames';
import { LabelValueRow } from '~/components/layout/LabelValueRow';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { CallMaterialHelper } from './CallMaterialHelper';
import { CallMaterialDetailsStatusEnums } from './statuses';

interface BlockProps {
  data?: CallOrder | null;
}

export function CallMaterialBaseInfo({ data }: BlockProps) {
  const order = data ?? {};
  return (
    <>
      <LabelValueRow item={{ label: '项目', value: order.projectName }} />
      <LabelValueRow item={{ label: '叫料人', value: order.creatorName }} />
      <LabelValueRow item={{ label: '叫料时间', value: CallMaterialHelper.formatDate(order.calledDate) }} />
      <LabelValueRow item={{ label: '进场时间', value: CallMaterialHelper.formatDate(order.approachDate) }} />
      <LabelValueRow
        item={{ label: '供应商', value: order.supplierName }}
        isShowLine={order.status === CallMaterialDetailsStatusEnums.UnReceived.status}
      />
    </>
  );
}

interface TitledSectionTextProps {
  title?: string;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export const TitledSectionText = ({ title, style, children }: TitledSectionTextProps) => (
  <Text accessibilityRole="header" style={[styles.title, style]}>
    {title || children}
  </Text>
);

export function CallMaterialTableBlock({ data, style }: BlockProps & { style?: StyleProp<ViewStyle> }) {
  const rows = data?.itemsList ?? [];
  return (
    <>
      <TitledSectionText title="材料明细" />
      <TableBox style={style}>
        <DataTable columns={CallMaterialHelper.columns(rows)} rowKey="id" dataSource={rows} />
      </TableBox>
    </>
  );
}

export const CallRemarkBlock = ({ data }: BlockProps) => (
  <>
    <TitledSectionText title="叫料备注" />
    <Text style={styles.remark}>{data?.remark || '无'}</Text>
  </>
);

const styles = StyleSheet.create({
  title: { paddingVertical: spaces.edge, fontSize: 16, fontWeight: 'bold' },
  remark: { paddingBottom: spaces.edge, fontSize: fontSizes.body, color: grayTextColor },
});
