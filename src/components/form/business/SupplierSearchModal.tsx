import { type ReactElement, useState } from 'react';
import { FlatList, KeyboardAvoidingView, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { getSupplierList, type SupplierOption, type SupplierQuery } from '~/services/Organization/organization';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { Box } from '../../dialogs/placePopover';
import { SlideModal } from '../../dialogs/SlideModal';
import { useLoaded } from '../../hooks/useLoaded';
import { RetryLine } from '../../states/RetryLine';
import { Text } from '../../text/Text';
import type { FieldRowProps } from '../FieldRow';
import InputRow from '../fields/InputRow';
import type { FieldComponentProps } from '../types';

type Supplier = SupplierOption | SupplierRecord;

export interface SupplierSearchModalProps
  extends FieldComponentProps<SupplierRecord | null>,
    SupplierQuery,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  visible?: boolean;
  /** Where the field's row lies on the screen. */
  layout?: Box;
  onClose: () => void;
  /** The field that tells entries apart, or what gives their keys. */
  rowKey?: string | ((supplier: Supplier, index: number) => string);
  /** The field that is shown and searched. */
  labelKey?: string;
  renderItem?: (supplier: Supplier) => ReactElement | null;
  /** Whether a new supplier joins the company instead of a project. */
  isCompany?: boolean;
}

/** The company's suppliers under a field that has become a search, with a way to add one. */
export default function SupplierSearchModal({
  visible,
  layout = unmeasured,
  value: _,
  onChange,
  onClose,
  rowKey = 'supplierId',
  labelKey = 'supplierName',
  renderItem,
  type,
  projectId,
  supplierType,
  isCompany,
  initialValue: _initial,
  errors: _errors,
  ...input
}: SupplierSearchModalProps) {
  const { supplier: store } = useStores();
  const [term, setTerm] = useState('');
  const query = { type, projectId, supplierType };
  const { data, loading, reload } = useLoaded(() => getSupplierList(query), query);

  const nameOf = (supplier: Supplier) => String((supplier as unknown as Record<string, unknown>)[labelKey] ?? '');
  const found = term ? data?.filter((supplier) => nameOf(supplier).includes(term)) : data;

  const pick = (supplier: Supplier) => {
    onChange?.(supplier);
    onClose();
    setTerm(nameOf(supplier));
  };
  const add = () =>
    navigate('SupplierAdd', {
      supplierType,
      onlyType: true,
      projectId,
      isCompany,
      allType: true,
      callback: (added) => {
        pick(store.receiptSupplierList.find(({ supplierId }) => supplierId === added.supplierId) ?? added);
      },
    });

  return (
    <SlideModal visible={visible} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Pressable style={[styles.above, { height: layout.y }]} onPress={onClose} accessibilityLabel="关闭" />
        <View style={[styles.row, { marginLeft: layout.x, width: layout.width || undefined }]}>
          <InputRow {...input} autoFocus value={term} onChange={(text) => setTerm(String(text))} />
        </View>
        <View style={styles.card}>
          <FlatList
            data={found}
            keyExtractor={(supplier, index) =>
              typeof rowKey === 'function'
                ? rowKey(supplier, index)
                : String((supplier as unknown as Record<string, unknown>)[rowKey] || index)
            }
            keyboardShouldPersistTaps="handled"
            ItemSeparatorComponent={Line}
            ListHeaderComponent={
              <TouchableOpacity style={[styles.entry, styles.add]} onPress={add} accessibilityRole="button">
                <Text style={[styles.name, styles.blue]}>+ 新建</Text>
              </TouchableOpacity>
            }
            renderItem={({ item }) => (
              <TouchableOpacity style={styles.entry} onPress={() => pick(item)} accessibilityRole="button">
                {renderItem ? renderItem(item) : <FoundName name={nameOf(item)} term={term} />}
              </TouchableOpacity>
            )}
            ListFooterComponent={<RetryLine loading={loading} onRetry={reload} />}
          />
        </View>
        <Pressable style={styles.below} onPress={onClose} accessible={false} />
      </KeyboardAvoidingView>
    </SlideModal>
  );
}

const unmeasured: Box = { x: 0, y: 0, width: 0, height: 0 };

const Line = () => <View style={styles.line} />;

/** The name with the term in red, wherever it stands. */
const FoundName = ({ name, term }: { name: string; term: string }) => (
  <Text style={styles.name}>
    {(term ? name.split(term) : [name]).flatMap((text, index) => [
      index > 0 && (
        <Text key={index} style={[styles.name, styles.found]}>
          {term}
        </Text>
      ),
      text,
    ])}
  </Text>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // With the keyboard up the list gives way first, and then the row moves up.
  above: { flexShrink: 1 },
  row: { backgroundColor: whiteColor },
  card: {
    flexShrink: 1000,
    minHeight: 200,
    maxHeight: 400,
    marginHorizontal: spaces.edge,
    backgroundColor: whiteColor,
    borderRadius: 8,
    shadowColor: '#000',
    shadowOpacity: 0.2,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 4 },
    elevation: 6,
  },
  below: { flex: 1 },
  entry: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.edge, paddingVertical: spaces.s },
  add: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  line: { height: 1, backgroundColor: dividerColor },
  name: { fontSize: fontSizes.body },
  blue: { color: primaryColor },
  found: { color: '#FF3141' },
});
