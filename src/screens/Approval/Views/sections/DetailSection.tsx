import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldValue } from '~/components/form/types';
import { SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { blackColor, dividerColor, grayTextColor } from '~/theme/colors';
import { Heading, InfoRow, Inset, TextBox } from '../parts/blocks';
import { FileLink, FileLinks, previewFile } from '../parts/FileLinks';
import { listOf, textOf } from '../parts/values';

export const ItemType = {
  NORMAL_TYPE: 1,
  FILELIST_TYPE: 2,
  MULTI_LINES_TYPE: 3,
  INPUT_TYPE: 4,
  ATTACHMENT_TYPE: 5,
} as const;

export interface SectionItem {
  label?: string;
  /** Its shape follows the type. */
  value: FieldValue;
  type: number;
  color?: string;
  /** Leaves out the line above. */
  notShowUnderline?: boolean;
}

export interface SectionSpec {
  title?: string;
  items?: readonly SectionItem[];
}

export const plainItem = (label: string, value: unknown, color?: string): SectionItem => ({
  label,
  value,
  type: ItemType.NORMAL_TYPE,
  color,
});

export const withItems = (sections: readonly SectionSpec[]) => sections.filter(({ items }) => items?.length);

/** Labels and values under a title; `isBorder` sets it apart from the next section. */
export const DetailSection = ({ title, items = [], isBorder }: SectionSpec & { isBorder?: boolean }) => (
  <>
    <Heading title={title} large />
    {items.map((item, index) => (
      <Fragment key={index}>
        {!item.notShowUnderline && <View style={styles.line} />}
        {drawItem(item, items)}
      </Fragment>
    ))}
    {items.length > 0 && <View style={styles.line} />}
    {items.length > 0 && isBorder && <SectionGap />}
  </>
);

const asFile = ({ label = '', value }: SectionItem) => ({ name: label, url: value });

function drawItem(item: SectionItem, all: readonly SectionItem[]) {
  const { label = '', value, color = blackColor } = item;
  switch (item.type) {
    case ItemType.NORMAL_TYPE:
      return <InfoRow label={label} value={value} color={color} hasLine={false} />;
    case ItemType.MULTI_LINES_TYPE:
      return (
        <InfoRow label={label} hasLine={false}>
          <Text style={[styles.value, { color }]}>{textOf(value?.value1)}</Text>
          <Text style={[styles.value, { color }]}>{textOf(value?.value2)}</Text>
        </InfoRow>
      );
    case ItemType.INPUT_TYPE:
      return <TextBox text={value} />;
    case ItemType.FILELIST_TYPE:
      return (
        <Inset>
          <FileLink name={label} onPress={() => previewFile(all.map(asFile), asFile(item))} />
        </Inset>
      );
    case ItemType.ATTACHMENT_TYPE:
      return listOf(value).length ? (
        <Inset>
          <Text style={styles.caption}>附件</Text>
          <FileLinks files={value} />
        </Inset>
      ) : null;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: dividerColor },
  value: { fontSize: 15, lineHeight: 21, textAlign: 'right' },
  caption: { paddingTop: 12, fontSize: 15, color: grayTextColor },
});
