import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { backTo, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { decimal } from '~/utils/amounts';
import { cashUseFields } from './fields';

/** Registers what cash was spent on, or corrects a registration. */
export default function CashSingInCreate({ navigation, route }: ScreenProps<'CashSingInCreate'>) {
  const { id, onRefresh } = route.params;
  const { cashSingInStore } = useStores();
  const { data, loading, reload } = useLoaded(
    async () => (id ? cashSingInStore.fetchCashSingInDetail({ id }) : null),
    id,
  );
  const initial = useMemo(() => ({ ...data, isPettyPay: data?.isPettyPay ?? 1 }), [data]);
  const project = useFormProject(data);
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const save = useSaving();
  if (id && isEmptyRecord(data)) return <LoadState loading={loading} isGone onRefresh={reload} />;

  const fillTotal = (_: unknown, changed: FormValues, { count, price }: FormValues) => {
    noteChange();
    if (!('count' in changed || 'price' in changed)) return;
    const totalPrice = count && price ? decimal(count).times(decimal(price)).toFixed(2) : '';
    handle.current?.form.setFieldsValue({ totalPrice });
  };

  const submit = async () => {
    const values = await handle.current?.submit();
    await save({
      send: () => cashSingInStore.fetchCashSingInAdd({ ...values, id, voucher: values?.voucher ?? [], ...project }),
      done: '现金使用登记成功',
      onSaved: onRefresh,
      // After an edit the detail below is out of date.
      next: id
        ? () => navigation.isFocused() && !backTo('CashSignInList') && replaceScreen(route.key, 'CashSignInList')
        : undefined,
    });
  };

  return (
    <View style={styles.page}>
      <SchemaForm ref={handle} hasScroll showError formItems={cashUseFields} data={initial} onChange={fillTotal} />
      <FooterButton text="完成登记" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
