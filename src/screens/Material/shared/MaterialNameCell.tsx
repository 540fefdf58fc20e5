import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageStrip } from '~/components/media/ImageStrip';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import type { MaterialRow } from '~/services/Material/material';
import { primaryColor, successColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { MaterialNameView } from './MaterialNameView';

export interface MaterialNameCellProps {
  data?: MaterialRow | null;
  /** Marks materials beyond the budget. */
  hasTag?: boolean;
  /** Mark materials that a purchase plan holds, those that it doesn't, and those that were enquired about. */
  hasPlanTag?: boolean;
  hasUnplannedTag?: boolean;
  hasEnquiryTag?: boolean;
  /** Anything but nothing marks the material as shared. */
  hasShareTag?: unknown;
  /** Marks that a quote was chosen for it. */
  hasSelected?: boolean;
  /** The project's way of budgeting; with any but "1" nothing counts as beyond the budget. */
  materialOrigin?: number | string | null;
  imgList?: readonly string[] | null;
  note?: string | null;
  onPress?: () => void;
  /** Shows a mark that takes the row away. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Which material a row of a table or card is about. */
export function MaterialNameCell({
  data,
  hasTag = true,
  hasPlanTag,
  hasEnquiryTag,
  hasShareTag,
  hasSelected,
  materialOrigin = 1,
  imgList,
  style,
  ...view
}: MaterialNameCellProps) {
  const row = data ?? {};
  const isPlanned = Number(row.planSource) === 1 || (Boolean(row.purchasePlanId) && Number(row.planSource) !== 2);
  return (
    <View style={[styles.cell, style]}>
      <MaterialNameView
        {...view}
        data={String(row.origin) === '2' ? { ...row, addSource: 2 } : row}
        hasTag={hasTag && String(materialOrigin) === '1'}
        hasShareTag={Boolean(hasShareTag)}
        materialPlaceholder="-"
        tags={
          <>
            {hasPlanTag && isPlanned && <ColorLabelTag labelText="计划内" color={primaryColor} />}
            {hasEnquiryTag && Boolean(row.inquiryId) && <ColorLabelTag labelText="已询价" color="#0ECABA" />}
            {hasSelected && <ColorLabelTag labelText="已定价" color={successColor} />}
          </>
        }
      />
      <ImageStrip imageUrls={imgList} imageSize={32} spaceBetween={spaces.xs} style={styles.pictures} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch' },
  pictures: { flexWrap: 'wrap', marginTop: spaces.xs },
});
