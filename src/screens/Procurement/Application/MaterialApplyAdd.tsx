import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import InputRow from '~/components/form/fields/InputRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialRow } from '~/services/Material/material';
import { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import { AddMaterialButton } from './AddMaterialButton';

const fields = [
  { key: 'materialName', label: '材料名称', required: true, placeholder: '请输入', maxLength: 50 },
  { key: 'specification', label: '规格型号', required: false, placeholder: '选填', maxLength: 50 },
  { key: 'unit', label: '单位', required: true, placeholder: '如吨、米、个', maxLength: 10 },
] as const;

function faultOfDrafts(drafts: readonly MaterialRow[]) {
  const names = drafts.map((draft) => JSON.stringify(fields.map(({ key }) => draft[key])));
  for (const [index, draft] of drafts.entries()) {
    const missing = fields.find(({ key, required }) => required && !draft[key]);
    if (missing) return `请填写材料${index + 1}的${missing.label}`;
    const first = names.indexOf(names[index]);
    if (first < index) return `材料${index + 1}与材料${first + 1}相同，请修改或删除`;
  }
}

/** Adds materials that the library doesn't hold yet, for the application's cart or for the caller's `callback`. */
export default observer(function MaterialApplyAdd({ route }: ScreenProps<'MaterialApplyAdd'>) {
  const { name, projectId, callback, callbackHandleSubmit } = route.params;
  const stores = useStores();
  const project = useFormProject({ projectId });
  const noteChange = useUnsavedWork();
  const save = useSaving();
  // A store of its own: what is typed ends with the screen, and reaches the cart only when it is meant for it.
  const [typed] = useState(() => {
    const store = new MaterialInfoStore(stores, { endsWithScreen: true });
    store.setProject(project);
    store.initAddInfoList({ materialName: name });
    return store;
  });
  const { addInfoList } = typed;

  const remove = (draft: MaterialRow) => {
    noteChange();
    typed.deleteAddInfoItem(draft.id);
  };
  const submit = () => {
    const drafts = addInfoList.map((draft) => ({
      ...draft,
      ...Object.fromEntries(fields.map(({ key }) => [key, draft[key]?.trim() ?? ''])),
    }));
    return save({
      check: () => faultOfDrafts(drafts),
      send: () => typed.addMaterialList(drafts),
      onSaved: () => (callback ?? ((rows) => stores.materialInfo.include(rows)))([...typed.selectedList]),
      next: () => {
        closeScreen(route.key);
        callbackHandleSubmit?.();
      },
    });
  };

  return (
    <View style={styles.page}>
      <FormScrollView>
        {addInfoList.map((draft, index) => (
          <View key={draft.id} style={styles.card}>
            <View style={styles.heading}>
              <Text bold style={styles.title}>{`材料${index + 1}`}</Text>
              <Button transparent textStyle={styles.action} onPress={() => typed.copyAddInfo(draft)}>
                复制
              </Button>
              {addInfoList.length > 1 && (
                <Button
                  transparent
                  textStyle={[styles.action, styles.delete]}
                  onPress={() => takeOut(() => remove(draft))}
                >
                  删除
                </Button>
              )}
            </View>
            {fields.map(({ key, ...field }) => (
              <InputRow
                key={key}
                {...field}
                isSpace
                value={draft[key]}
                onChange={(text) => {
                  noteChange();
                  typed.editAddInfoItem(draft.id, key, text);
                }}
              />
            ))}
          </View>
        ))}
        <AddMaterialButton text="继续添加" onPress={() => typed.addInfoItem()} style={styles.more} />
      </FormScrollView>
      <FooterButton text="确认新增" onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  card: { marginTop: spaces.edge, marginHorizontal: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize, paddingLeft: spaces.m },
  title: { flex: 1 },
  action: { fontSize: fontSizes.note },
  delete: { color: dangerColor },
  more: { alignSelf: 'center', margin: spaces.m },
});
