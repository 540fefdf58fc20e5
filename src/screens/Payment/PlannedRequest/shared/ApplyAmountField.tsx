import { StyleSheet } from 'react-native';
import InputRow, { type InputRowProps } from '~/components/form/fields/InputRow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { excessColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { type AmountLimits, excessTags } from './excessTags';
import { PayDetailRow } from './PayDetailRow';

/** An amount to be paid, with a tag for each figure of its contract that it exceeds. They warn, and forbid nothing. */
export function ApplyAmountField({
  isAdvance,
  planDetail,
  earlyWarningAmount,
  isDetail,
  ...row
}: AmountLimits & InputRowProps) {
  const tags = excessTags(row.value, { isAdvance, planDetail, earlyWarningAmount });
  const color = tags.length ? grayTextColor : undefined;
  return (
    <>
      {isDetail ? (
        <PayDetailRow
          title={row.label ?? ''}
          content={formatNumber(row.value, '0,0.[0000]')}
          contentTextColor={color}
        />
      ) : (
        <InputRow {...row} {...amountInput} textColor={color} />
      )}
      <WarningTags tags={tags} />
    </>
  );
}

export const amountInput = { isNumDot: true, keyboardType: 'decimal-pad', maxLength: 15, unit: '元' } as const;

export const WarningTags = ({ tags }: { tags: readonly string[] }) =>
  tags.length ? (
    <Row style={styles.tags}>
      {tags.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
    </Row>
  ) : null;

const styles = StyleSheet.create({
  tags: { flexWrap: 'wrap', justifyContent: 'flex-end', gap: spaces.xs, marginTop: -spaces.s, marginBottom: spaces.s },
  tag: {
    paddingHorizontal: spaces.xs,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    color: excessColor,
    backgroundColor: '#FFF0E6',
  },
});
