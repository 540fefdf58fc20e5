/*
 * Loads a plan by its id and hands it to a form, which starts out for reading. The header button
 * switches the form to editing, which unlocks person and day, shows the status switch and changes
 * the title. Check items can be changed in both modes, so the footer button appears as soon as
 * either editing has begun or something has changed. Changes stay in the form's own copy until
 * submit sends them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { FieldRow } from '~/components/form/FieldRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SafetyCheckPlan } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { confirm } from '~/utils/feedback';
import { Block } from './Block';
import { numbered } from './itemRules';
import { PlanFields } from './PlanFields';
import { usePlanForm } from './usePlanForm';

/** One plan, to be read, changed, stopped and restarted. */
export default function PlanDetail({ navigation, route }: ScreenProps<'PlanDetail'>) {
  const { id, title, callbackRefresh } = route.params;
  const { safetyStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    const plan = await safetyStore.fetchSecurityCheckDetail({ id });
    // The id from the route is put in because submit treats a plan without one as new. Numbering
    // gives own items a customId, without which withItem could not find them.
    return plan && { ...plan, id, items: numbered(plan.items) };
  }, id);
  // Loading, a failed or missing answer and an empty record all end here, so PlanForm can rely on
  // having a plan.
  if (!isLoaded || !data || isEmptyRecord(data)) return <LoadState loading={loading} isGone onRefresh={reload} />;
  // The form takes its start value only when it mounts, so the key forces a new form if the id
  // changes.
  return (
    <PlanForm
      key={id}
      start={data}
      onEdit={() => navigation.setOptions({ title: `编辑${title ?? data.name ?? ''}` })}
      onSaved={callbackRefresh}
    />
  );
}

interface PlanFormProps {
  start: SafetyCheckPlan;
  onEdit: () => void;
  onSaved?: () => unknown;
}

function PlanForm({ start, onEdit, onSaved }: PlanFormProps) {
  const { plan, change, isChanged, submit } = usePlanForm(start, onSaved);
  const [isEditing, setEditing] = useState(false);
  const [, run] = useRunning();
  // The label becomes false once editing has begun; there is no way back to reading within the
  // form.
  useHeaderButton(!isEditing && '编辑', () => {
    setEditing(true);
    onEdit();
  });

  // The switch is disabled for a status other than 0 or 1, as toggling would otherwise turn an
  // unknown value into 1.
  const isKnown = plan.status === 0 || plan.status === 1;
  const toggle = () => {
    run(async () => {
      const question = '停用计划后，将不再提醒安全检查，重启时需要重新设置开始时间';
      // Only stopping is asked about. A refusal rejects the promise, so the change below is
      // skipped and the switch stays on.
      if (plan.status === 1) await confirm(question, '请确认');
      change(({ status }) => ({ status: status === 1 ? 0 : 1 }));
    });
  };

  return (
    <View style={styles.page}>
      <FormScrollView>
        {isEditing && (
          <Block>
            <FieldRow label="安全计划">
              <SwitchToggle
                value={plan.status === 1}
                disabled={!isKnown}
                onValueChange={toggle}
                accessibilityLabel="安全计划"
              />
            </FieldRow>
          </Block>
        )}
        <PlanFields plan={plan} onChange={change} isLocked={!isEditing} />
      </FormScrollView>
      {(isEditing || isChanged) && <FooterButton text="确定" onPress={submit} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
