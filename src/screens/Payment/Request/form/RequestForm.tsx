import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useSaving } from '~/components/hooks/useSaving';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Text } from '~/components/text/Text';
import type { PayScope } from '~/services/Payment/payRequest';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { labels, PayType, type RowKey } from '../vocabulary';
import { requestFields } from './requestFields';
import { dependentRows, faultOfRequest, isEmpty, missingBefore, submitQuestion } from './requestRules';
import { buildRequest, initialValues, type RequestStart, type RequestValues } from './requestValues';
import { useAvailableAdvance } from './useAvailableAdvance';

const settlingTypes: number[] = [PayType.SUPPLIER, PayType.LABOR, PayType.SUBCONTRACT];

/** No other row is built from these, so typing redraws only its own. */
const typedRows = ['name', 'applyAmount', 'advanceDeductionAmount'];

interface RequestFormProps {
  start: RequestStart;
  project: FormProject;
  onSaved?: () => void;
  onLeave: (id: string) => void;
}

export function RequestForm({ start, project, onSaved, onLeave }: RequestFormProps) {
  const { type, id, loaded } = start;
  const stores = useStores();
  const store = stores.paymentRequestStore;
  const handle = useRef<SchemaFormHandle>(null);
  const [initial] = useState(() => initialValues(start, stores));
  const [chosen, setChosen] = useState(initial);
  const read = (): RequestValues => handle.current?.form.getFieldsValue() ?? {};

  const scope: PayScope = {
    projectId: project.projectId,
    applyId: id,
    supplierId: chosen.supplierInfo?.supplierId ?? undefined,
    teamId: chosen.teamInfo?.id,
    subpackageId: chosen.subpackageInfo?.id,
    contractId: chosen.contractId ?? undefined,
  };
  const { advance, forSubmit } = useAvailableAdvance(start, scope);

  const isEdited = useRef(false);
  useLeaveGuard(
    () =>
      isEdited.current &&
      confirm('离开后不会保存刚才编辑的内容', '确定离开吗?', { cancel: '留下', confirm: '离开', isDanger: true }),
  );
  const here = useHere();
  const faults = useFaults(handle);
  const save = useSaving();

  // With null, since a row that comes back without a value would take the saved one again.
  const empty = (keys: readonly RowKey[]) =>
    handle.current?.form.setFieldsValue(Object.fromEntries(keys.map((key) => [key, null])));

  const follow = (_: unknown, changed: RequestValues) => {
    if (!firstReports.isRunning()) isEdited.current = true;
    if (Object.keys(changed).some((key) => !typedRows.includes(key)))
      setChosen((before) => ({ ...before, ...changed }));
    if ('costCategory' in changed && changed.costCategory !== chosen.costCategory) empty(['costCategoryInfo']);
  };

  const mayOpen = (key: RowKey) => {
    const missing = missingBefore(key, type, read());
    if (missing) Toast.show(missing);
    return !missing;
  };

  const mayChange = async (key: keyof typeof dependentRows) => {
    const values = read();
    if (isEmpty(values[key])) return true;
    const filled = dependentRows[key].filter((one) => !isEmpty(values[one]));
    const lost = filled.map((one) => labels[one].replace('(元)', '')).join('、');
    const isAgreed =
      !lost ||
      (await confirm(`将清空已填写的${lost}`, `确定更换${labels[key]}吗?`, { isDanger: true }).then(
        () => true,
        () => false,
      ));
    if (isAgreed) empty(dependentRows[key]);
    return isAgreed;
  };

  const submit = async () => {
    const available = await here(forSubmit());
    const values = read();
    await save({
      check: () => faults.mark(faultOfRequest(type, values, available)),
      question: submitQuestion(type, values),
      send: () => store.fetchPayRequestCreate(buildRequest(start, project, values)),
      needsAnswer: true,
      onSaved,
      next: (savedId) => onLeave(savedId as string),
    });
  };

  const fields = requestFields({
    type,
    scope,
    values: chosen,
    advance,
    settles: settlingTypes.includes(type) || !isEmpty(initial.relateSettlement),
    savedContract: loaded?.contractId ? { value: loaded.contractId, label: loaded.contractName } : undefined,
    mayOpen,
    mayChange,
  });

  return (
    <View style={styles.page}>
      <FormScrollView>
        <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} noMargin onChange={follow} />
        <View style={styles.origin}>
          <Text style={styles.note}>{`创建人：${initial.creatorName ?? '-'}`}</Text>
          <Text style={styles.note}>{`创建日期：${formatDate(initial.gmtCreate) || '-'}`}</Text>
        </View>
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  origin: { flexDirection: 'row', justifyContent: 'space-between', padding: spaces.edge },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
