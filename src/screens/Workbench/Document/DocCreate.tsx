import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { SectionGap } from '~/components/layout/Dividers';

import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { docBody, docFields, newDoc } from './docForm';
import { DESIGNATED } from './fields';

/** Registers a received or a sent document. */
export default function DocCreate({ route }: ScreenProps<'ReceiveDocCreate' | 'SendDocCreate'>) {
  const { receiveDocStore: store } = useStores();
  const isReceived = route.name === 'ReceiveDocCreate';
  const form = useRef<SchemaFormHandle>(null);
  const { data: types } = useLoaded<readonly string[]>(() =>
    isReceived ? store.fetchReceiveDocTypeList() : store.fetchSendDocTypeList(),
  );
  const fields = useMemo(() => docFields(isReceived, types), [isReceived, types]);

  const noteChange = useUnsavedWork();
  const save = useSaving();
  const submit = async () => {
    if (!form.current) return;
    const body = docBody(await form.current.submit());
    if (body.circulatePersonSelected === DESIGNATED && !body.circulatePerson?.length) refuse('请选择指定人员');
    await save({
      send: () => (isReceived ? store.fetchReceiveDocAdd(body) : store.fetchSendDocAdd(body)),
      done: isReceived ? '新增收文成功' : '新增发文成功',
      onSaved: route.params.onRefresh,
    });
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SectionGap />
      <SchemaForm
        ref={form}
        hasScroll
        showError
        enableCard={false}
        contentContainerStyle={styles.form}
        formItems={fields}
        data={newDoc}
        onChange={noteChange}
      />
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  form: { paddingHorizontal: spaces.m },
});
