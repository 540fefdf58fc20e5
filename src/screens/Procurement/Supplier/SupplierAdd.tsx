import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import InputRow from '~/components/form/fields/InputRow';
import SelectField from '~/components/form/fields/SelectField';
import { MarkedField } from '~/components/form/MarkedField';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierDraft } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { supplierTypes } from '~/utils/labels';
import { NameHints } from './NameHints';
import { faultOfSupplier, fixedTypes } from './rules';

/** A new supplier, typed by hand. Suppliers of a like name show while the name is typed. */
export default function SupplierAdd({ route: { key, params } }: ScreenProps<'SupplierAdd'>) {
  const { supplier } = useStores();
  const { name: noun = '供应商', supplierType, type, allType, callback } = params;
  const projectId = params.isCompany ? undefined : params.projectId;
  const known = useLoaded(() => supplier.fetchCompanyReceiptSupplierAllList({ supplierType, type, projectId }));
  const [mayHint, setMayHint] = useState(false);
  const noteChange = useUnsavedWork();
  const faults = useFaults();
  const save = useSaving();
  const [draft, setDraft] = useState<SupplierDraft>({});
  const typed = draft.name;
  const hints = mayHint && typed ? (known.data ?? []).filter(({ supplierName }) => supplierName?.includes(typed)) : [];
  const fixed = fixedTypes(params);
  const options = supplierTypes
    .filter((option) => allType || option.add !== false)
    .map(({ value, label }) => ({ value, label: label.replace('供应商', noun) }));

  // Hints take the place of the other rows, so they come only while it is the name that is typed.
  const change = (fields: SupplierDraft, isTypingName = false) => {
    noteChange();
    if (Object.keys(fields).some(faults.of)) faults.mark();
    setDraft((before) => ({ ...before, ...fields }));
    setMayHint(isTypingName);
  };

  const submit = () => {
    const types = fixed ?? draft.supplierTypes;
    const { name, contactUser, contactPhone, supplierTypes } = draft;
    const contact = { name, contactUser, contactPhone, supplierTypes };
    setMayHint(false);
    return save({
      check: () => faults.mark(faultOfSupplier({ ...draft, supplierTypes: types }, noun)),
      send: async () =>
        (await supplier.addNewSupplier({ ...draft, supplierTypes: types, projectId })) ||
        refuse(`${noun}没有添加成功，请稍后重试`),
      next(supplierId) {
        closeScreen(key);
        callback?.({ supplierName: name, supplierId, contactUser, contactsInfo: [contact] });
      },
    });
  };

  return (
    <>
      <FormScrollView contentContainerStyle={styles.form}>
        <MarkedField refusal={faults.of('name')}>
          <InputRow
            {...row}
            required
            label={`${noun}名称`}
            value={typed}
            onChange={(text) => change({ name: String(text) }, true)}
          />
        </MarkedField>
        {hints.length ? (
          <NameHints noun={noun} hints={hints} onPick={(name) => change({ name })} onClose={() => setMayHint(false)} />
        ) : (
          <>
            <MarkedField refusal={faults.of('contactPhone')}>
              <InputRow
                {...row}
                isNum
                label="联系电话"
                keyboardType="numeric"
                maxLength={11}
                value={draft.contactPhone}
                onChange={(text) => change({ contactPhone: String(text) })}
              />
            </MarkedField>
            <InputRow
              {...row}
              label="联系人姓名"
              value={draft.contactUser}
              onChange={(text) => change({ contactUser: String(text) })}
            />
            {!fixed && (
              <MarkedField refusal={faults.of('supplierTypes')}>
                <SelectField
                  isLabelCenter
                  extraStyle={styles.type}
                  required
                  noBorder={false}
                  label={`${noun}类型`}
                  placeholder={`请选择${noun}类型`}
                  options={options}
                  value={draft.supplierTypes?.[0]}
                  onChange={(value) => change({ supplierTypes: [value] })}
                />
              </MarkedField>
            )}
          </>
        )}
      </FormScrollView>
      <FooterButton text="保存" onPress={submit} />
    </>
  );
}

const row = { noBorder: false, placeholder: '请输入' };

const styles = StyleSheet.create({
  type: { paddingVertical: spaces.m },
  form: { backgroundColor: whiteColor },
});
