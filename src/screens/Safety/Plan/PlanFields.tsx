/*
 * Shows the part of a plan that the new and the existing plan have in common, and leads to the
 * screens where it is edited. No state is kept here: each picker or opened screen reports back
 * through a callback, which turns the result into a change for the owner of the plan. The lock
 * affects only the person and the day, while check items can be chosen and opened regardless. New
 * lists of items are numbered before they enter the plan, which the later lookup of an edited own
 * item depends on.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { pickerDate } from '~/components/pickers/picker';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { SafetyCheckItem, SafetyCheckPlan } from '~/services/Safety/safety';
import { dividerColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Block } from './Block';
import { cycleText } from './cycles';
import { numbered, withItem } from './itemRules';

/**
 * The function gets the latest plan and returns just the fields to replace; the rest stays as it
 * is.
 */
export type PlanChange = (change: (plan: SafetyCheckPlan) => Partial<SafetyCheckPlan>) => void;

interface PlanFieldsProps {
  plan: SafetyCheckPlan;
  onChange: PlanChange;
  /** Person and day are shown only. */
  isLocked?: boolean;
}

/** Who sees to a plan, from when on, and what is checked. */
export function PlanFields({ plan, onChange, isLocked }: PlanFieldsProps) {
  const { examiner, startTime } = plan;
  const items = plan.items ?? [];

  const choosePerson = () =>
    navigate('Organization', {
      // Only the first person of the selection counts. If there is none, both fields become empty
      // strings, and the plan then fails the completeness check on submit.
      confirm: ([person]) => {
        onChange(() => ({ examiner: person?.orgName ?? '', examinerId: person?.userId ?? '' }));
      },
    });
  const chooseDay = async () => {
    // The picker opens on the day already set, or on today if there is none.
    const selectedValue = String(formatDate(startTime || Date.now()));
    // A picker that rejects counts as no choice, so the day stays as it was.
    const picked = await pickerDate({ selectedValue }).catch(() => undefined);
    if (picked) onChange(() => ({ startTime: picked }));
  };
  const chooseItems = () =>
    navigate('CheckItem', {
      items,
      // The chosen list replaces the old one whole and is numbered afresh by position: own,
      // template, own gives customId '0', none and '2'.
      callbackCheckItem: (chosen) => onChange(() => ({ items: numbered(chosen) })),
    });
  const openItem = (item: SafetyCheckItem) =>
    navigate('CheckItemsDetail', {
      item,
      // Works on the items at the time of the callback, not those at the time of opening, so
      // changes made in between survive. The opened item is found by its templateId or customId,
      // and null takes it out.
      callbackCheckItemDetail: (edited) => onChange((now) => ({ items: withItem(now.items ?? [], item, edited) })),
    });

  return (
    <>
      <Block>
        <FieldRow
          label="责任人"
          placeholder="去选择"
          hasArrow={!isLocked}
          value={examiner || undefined}
          onPress={isLocked ? undefined : choosePerson}
        />
        <FieldRow
          label="开始时间"
          placeholder="时间选择"
          hasArrow={!isLocked}
          value={startTime || undefined}
          onPress={isLocked ? undefined : chooseDay}
        />
      </Block>
      <Block>
        <FieldRow label="选择检查项" placeholder="去选择" hasArrow onPress={chooseItems} />
      </Block>
      <View style={styles.items}>
        {items.map((item, index) => (
          <ItemRow
            key={item.templateId ?? `own-${item.customId ?? index}`}
            item={item}
            onPress={() => openItem(item)}
          />
        ))}
        {!items.length && <NoContentView textTips="暂无检查内容" style={styles.empty} />}
      </View>
    </>
  );
}

/**
 * Tags appear only for values that say something: a cycle of 7 shows 每周, one that is not among
 * cycleTypes shows none, and neither does a reminder of 0.
 */
const ItemRow = ({ item: { name, cycle, advance }, onPress }: { item: SafetyCheckItem; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Text numberOfLines={1} style={styles.name}>
      {name || '-'}
    </Text>
    {cycleText(cycle) ? <Text style={styles.tag}>{cycleText(cycle)}</Text> : null}
    {advance ? <Text style={[styles.tag, styles.advance]}>{`${advance}天`}</Text> : null}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  items: { marginTop: 1, backgroundColor: whiteColor },
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
  tag: {
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: primaryColor,
    fontSize: fontSizes.small,
    lineHeight: 20,
    color: primaryColor,
  },
  advance: { borderColor: warningColor, color: warningColor },
  empty: { marginTop: 0, paddingVertical: spaces.l },
});
