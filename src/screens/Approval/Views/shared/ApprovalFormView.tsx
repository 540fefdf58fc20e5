import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toPath, valueAt } from '~/components/form/names';
import { type FormCardGroup, GroupArray, getFormKey } from '~/components/form/schema';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { SectionCard } from '~/components/layout/SectionCard';
import { Text } from '~/components/text/Text';
import { backgroundColor, dividerColor, grayTextColor } from '~/theme/colors';
import { DetailsUnavailable } from '../parts/DetailsUnavailable';
import { isRecord, joined, type List, listOf, textOf } from '../parts/values';
import { type ApprovalContent, renderFixedApply } from './businessViews';
import { DisplayFieldRegistry } from './DisplayFieldRegistry';
import { groupFields, isCard, isSuite } from './groups';

interface ApprovalFormViewProps {
  data?: ApprovalContent | null;
  processId?: string;
  /** The approval has ended. */
  isFixed?: boolean;
}

/** What an approval carries, only to be read: its template's fields, and the view of its business record. */
export function ApprovalFormView({ data, processId, isFixed = false }: ApprovalFormViewProps) {
  const inputData = data?.inputData ?? {};

  const renderGroup = (group: FormCardGroup | FormFieldSchema) =>
    'hasBg' in group ? (
      <SectionCard isItem={group.hasBg} isDetail={group.hasBg}>
        {renderFields(group.children)}
      </SectionCard>
    ) : (
      <SectionCard isItem isDetail {...group.comConfig} label={group.label}>
        {renderFields(group.children, undefined, getFormKey(group))}
      </SectionCard>
    );

  const renderFields = (fields: List<FormFieldSchema>, row?: FormValues, suite?: string) =>
    listOf(fields).map((field, index) => <Fragment key={index}>{renderItem(field, row, suite)}</Fragment>);

  function renderItem(field: FormFieldSchema, row?: FormValues, suite?: string): ReactNode {
    const key = getFormKey(field, suite);
    if (isSuite(field)) return renderFields(field.children, row, key);
    // The form keeps a card's fields beside the card, those of a suite card in one record, and both by their labels if need be.
    if (isCard(field)) {
      const named = listOf(field.children).map((one) => ({ ...one, dataKey: one.dataKey || one.label }));
      return (
        <SectionCard isDetail hasTitle label={field.label}>
          {field.type === 'card' ? renderFields(named) : renderFields(named, row, key)}
        </SectionCard>
      );
    }
    const path = toPath(key);
    const value = path.length ? valueAt(row ?? inputData, path) : undefined;
    if (field.type === 'fixedApply') return renderFixedApply(value ?? inputData.fixedApply);
    if (value === undefined) return null;
    if (field.type !== GroupArray) {
      const Display = displayOf(field.type, row?.version);
      if (Display === DisplayFieldRegistry.default && isWithoutText(value)) return <DetailsUnavailable field={field} />;
      return <Display data={field} value={value} />;
    }
    const rows = listOf(value as List<FormValues>);
    return rows.map((one, index) => (
      <SectionCard key={index} isDetail>
        <Text style={styles.strip}>{joined([field.label, rows.length > 1 && index + 1])}</Text>
        <View style={styles.body}>{renderFields(field.children, one)}</View>
      </SectionCard>
    ));
  }

  // Keyed by the process, so that nothing a view has loaded or opened stays for the next approval.
  return (
    <View key={processId}>
      {groupFields(data?.template).map((entry, index) => (
        <Fragment key={index}>
          {'hasComponent' in entry ? entry.component(inputData, processId, isFixed, data ?? {}) : renderGroup(entry)}
        </Fragment>
      ))}
    </View>
  );
}

/** A record, or several, of which nothing could be written down: a newer version may know its kind. */
const isWithoutText = (value: unknown) =>
  !textOf(value) && [value].flat().some((one) => isRecord(one) && Object.keys(one).length > 0);

function displayOf(type = 'default', version?: unknown) {
  const key = [joined([type, version]), type].find((one) => Object.hasOwn(DisplayFieldRegistry, one));
  return DisplayFieldRegistry[key ?? 'default'];
}

const styles = StyleSheet.create({
  strip: {
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    fontSize: 13,
    color: grayTextColor,
    backgroundColor,
  },
  body: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
});
