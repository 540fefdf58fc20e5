import InfoIcon from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { CardTitleBar } from '~/screens/DataCenter/shared/cards/CardTitleBar';
import { captionColor } from '~/screens/DataCenter/shared/cards/colors';
import { type CardProps, wholeCard } from '~/screens/DataCenter/shared/cards/editing';
import { fundsLevel, scheduleLevel } from '~/screens/DataCenter/shared/healthLevels';
import { InfoPopover } from '~/screens/DataCenter/shared/InfoPopover';
import type { SliceData } from '~/services/DataCenter/dashboard';
import { dividerColor, grayColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';

const wan = (amount: SliceData['actualCost']) => {
  const text = formatNumber(amount);
  return text ? `${text}万` : '-';
};

/** How a project keeps to its dates and to its costs. */
export const RiskEvaluationCard = ({ data: card, editing }: CardProps) => (
  <View>
    <CardTitleBar {...wholeCard(card, editing)} />
    {card.slices?.map(({ code, data }, i) => (
      <Row key={code ?? i} style={styles.row}>
        <Half
          caption="工期风险"
          level={scheduleLevel(data?.dateExplainInt)}
          actions={[
            { label: '·剩余工期/天', value: data?.surplusDays ?? '-' },
            { label: '·项目工期/天', value: data?.totalDays ?? '-' },
          ]}
        />
        <View style={styles.between} />
        <Half
          caption="资金健康度"
          level={fundsLevel(data?.capitalStatusInt)}
          actions={[
            { label: '·理论成本为', value: wan(data?.theoreticalCost) },
            { label: '·实际成本为', value: wan(data?.actualCost) },
            { label: '·差额', value: wan(data?.costSaving) },
          ]}
        />
      </Row>
    ))}
  </View>
);

interface HalfProps {
  caption: string;
  level: ReturnType<typeof scheduleLevel>;
  actions: { label: string; value: string | number }[];
}

const Half = ({ caption, level, actions }: HalfProps) => (
  <View style={styles.half}>
    <Text style={[styles.level, { color: level.color }]}>{level.title}</Text>
    <Row style={styles.caption}>
      <Text style={styles.captionText}>{caption}</Text>
      <InfoPopover actions={actions}>
        <InfoIcon size={12} color={grayColor} accessibilityLabel={`${caption}说明`} />
      </InfoPopover>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: 16 },
  half: { flex: 1, alignItems: 'center', gap: 6 },
  between: { width: 1, height: 34, backgroundColor: dividerColor },
  level: { fontSize: 22 },
  caption: { alignItems: 'center', gap: 4 },
  captionText: { fontSize: 13, color: captionColor },
});
