import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import InputRow from '~/components/form/fields/InputRow';
import { FormScrollView } from '~/components/layout/FormScrollView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { newBackgroundColor } from '~/theme/colors';
import { Block } from './Block';
import { PlanFields } from './PlanFields';
import { usePlanForm } from './usePlanForm';

const NOTHING = {};

/** Writes a plan of what is checked again and again, and by whom. */
export default function NewPlan({ route }: ScreenProps<'NewPlan'>) {
  const { plan, change, submit } = usePlanForm(NOTHING, route.params.callbackRefresh);
  return (
    <View style={styles.page}>
      <FormScrollView>
        <Block>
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
