/*
 * Renders the page on which a new plan is entered. It holds no state itself: usePlanForm supplies
 * the plan, the one way to change it and the submit that checks and sends it. The name is edited
 * here, the other fields by PlanFields, and both go through the same change. The project row
 * appears only when usePlanForm hands one over.
 */
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import InputRow from '~/components/form/fields/InputRow';
import { FormScrollView } from '~/components/layout/FormScrollView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { newBackgroundColor } from '~/theme/colors';
import { Block } from './Block';
import { PlanFields } from './PlanFields';
import { usePlanForm } from './usePlanForm';

/**
 * Kept outside the component so that usePlanForm gets the same empty start on each render.
 */
const NOTHING = {};

/** Writes a plan of what is checked again and again, and by whom. */
export default function NewPlan({ route }: ScreenProps<'NewPlan'>) {
  const { plan, change, projectRow, submit } = usePlanForm(NOTHING, route.params.callbackRefresh);
  return (
    <View style={styles.page}>
      <FormScrollView>
        <Block>
          {projectRow && <SelectProjectRow {...projectRow} label="关联项目" placeholder="请选择项目" />}
          <InputRow
            label="计划名称"
            placeholder="请输入"
            maxLength={100}
            value={plan.name}
            onChange={(text) => change(() => ({ name: String(text ?? '') }))}
          />
        </Block>
        <PlanFields plan={plan} onChange={change} />
      </FormScrollView>
      <FooterButton text="确定" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
