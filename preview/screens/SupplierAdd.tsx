import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '../../src/components/controls/FooterButton';
import InputRow from '../../src/components/form/fields/InputRow';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { whiteColor } from '../../src/theme/colors';

/** Takes a new supplier's name and hands the supplier back. */
export default function SupplierAdd({ navigation, route }: ScreenProps<'SupplierAdd'>) {
  const [supplierName, setName] = useState<string | number | null>('');
  const save = () => {
    navigation.goBack();
    route.params.callback?.({
      supplierName: String(supplierName),
      supplierId: `new-${supplierName}`,
      contactUser: '',
      contactsInfo: [],
    });
  };
  return (
    <View style={styles.page}>
      <InputRow isPadding label="供应商名称" placeholder="请输入" value={supplierName} onChange={setName} />
      <FooterButton text="保存" disabled={!supplierName} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor } });
