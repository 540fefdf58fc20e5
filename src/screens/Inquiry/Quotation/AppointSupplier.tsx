import X from 'lucide-react-native/icons/x';
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SearchStrip } from '~/screens/Inquiry/shared/SearchStrip';
import { useStores } from '~/stores/useStores';
import { dividerColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

/** Chooses one of the suppliers that have quoted on a material, or on its whole category. */
export default function AppointSupplier({ navigation, route: { key, params } }: ScreenProps<'AppointSupplier'>) {
  const { quotationStore: store } = useStores();
  const { inquirySubjectId, checkedList, onSelect } = params;
  const { projectId } = useFormProject(params);
  const query = {
    projectId,
    inquirySubjectId,
    supplierMaterial: checkedList?.length === 1 ? checkedList[0].supplierMaterial : undefined,
  };
  const { data: suppliers, loading, reload } = useLoaded(() => store.fetchSupplierList(query), query);
  const [text, setText] = useState('');
  const [chosenId, setChosenId] = useState<number>();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <TouchableOpacity
          style={styles.close}
          onPress={() => onBack(navigation)}
          accessibilityRole="button"
          accessibilityLabel="返回"
        >
          <X size={20} color={normalColor} />
        </TouchableOpacity>
      ),
    });
  }, [navigation]);

  if (!suppliers) return <LoadState loading={loading} onRefresh={reload} />;

  const shown = suppliers.filter(({ supplierName }) => supplierName.includes(text));
  const appoint = async () => {
    const chosen = shown.filter(({ id }) => id === chosenId);
    if (!chosen.length) return Toast.show('请选择供应商');
    await onSelect?.(chosen);
    closeScreen(key);
  };

  return (
    <View style={styles.page}>
      <SearchStrip placeholder="请输入需要搜索的供应商" value={text} onChangeText={setText} />
      <ScrollView keyboardShouldPersistTaps="handled">
        {shown.map(({ id, supplierName }) => (
          <TouchableOpacity key={id} style={styles.row} onPress={() => setChosenId(id === chosenId ? undefined : id)}>
            <CheckBox checked={id === chosenId} />
            <Text style={styles.name}>{supplierName || '-'}</Text>
          </TouchableOpacity>
        ))}
        {!shown.length && <NoContentView />}
      </ScrollView>
      <FooterButton text="确定" onPress={appoint} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  close: { padding: spaces.edge },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
});
