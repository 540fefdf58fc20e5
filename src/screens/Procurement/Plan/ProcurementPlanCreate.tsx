import { observer } from 'mobx-react-lite';
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { faultOf, useFaults } from '~/components/form/faults';
import { firstReports } from '~/components/form/firstReports';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { firstMaterialName, namedLines, placeless } from '~/screens/Procurement/Order/shared/documentRules';
import { useDocumentProject } from '~/screens/Procurement/Order/shared/useDocumentProject';
import { MaterialBusinessType } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { isSameId } from '~/utils/ids';
import { plainCopy } from '~/utils/plainCopy';

const NAME_LENGTH = 12;
const cell = { isTable: true, noBorder: false };

const planFields = (businessId?: string, projectId?: string): FormFieldSchema[] => [
  {
    dataKey: 'subjectName',
    label: '单据名称',
    required: true,
    comConfig: { ...cell, placeholder: '<请输入>', maxLength: NAME_LENGTH, tailName: '采购计划单' },
  },
  {
    dataKey: 'arrivalDate',
    type: 'selectDate',
    label: '到场日期',
    required: true,
    comConfig: { ...cell, placeholder: '用于提醒采购人员按时采购' },
  },
  {
    dataKey: 'infoList',
    type: 'selectMaterialForm',
    label: '材料种类',
    comConfig: { isTable: true, businessType: MaterialBusinessType.PURCHASE_PLAN_BUSINESS, businessId, projectId },
  },
  {
    dataKey: 'remarks',
    type: 'textarea',
    label: '需方留言',
    comConfig: { isTable: true, placeholder: '请输入', maxLength: 200 },
  },
];

/** Writes a plan: which materials the site needs, and by when. */
export default observer(function ProcurementPlanCreate({ route, navigation }: ScreenProps<'ProcurementPlanCreate'>) {
  const { orderId, onRefresh } = route.params;
  const { procurementPlanStore } = useStores();
  const loaded = useLoaded(
    async () => (orderId ? procurementPlanStore.fetchPlanDetail({ id: orderId }) : null),
    orderId,
  );
  const { project, defaultInfo } = useDocumentProject(!orderId, loaded.data);
  const fields = useMemo(() => planFields(orderId, project.projectId), [orderId, project.projectId]);
  const handle = useRef<SchemaFormHandle>(null);
  const initial = useMemo(
    () => loaded.data && { ...loaded.data, infoList: placeless(loaded.data.infoList) },
    [loaded.data],
  );
  const isChanged = useRef(false);
  useLeaveGuard(() => isChanged.current && (orderId ? confirmLoss('确定放弃本次修改？') : confirmLoss()));
  const faults = useFaults(handle);
  const save = useSaving();

  if (orderId && !loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (orderId && isEmptyRecord(loaded.data)) return <GoneView />;

  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    if (!firstReports.isRunning()) isChanged.current = true;
    const subjectName = !all.subjectName && firstMaterialName(changed.infoList, NAME_LENGTH);
    if (subjectName) handle.current?.form.setFieldsValue({ subjectName });
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    const lines = namedLines(values.infoList);
    return save({
      check: () =>
        faults.mark(
          faultOf([
            [!values.subjectName, 'subjectName', '请先完善单据名称'],
            [!values.arrivalDate, 'arrivalDate', '请选择到场日期'],
            [!lines.length, 'infoList', '请选择材料'],
            [lines.some(({ consumption }) => !Number(consumption)), 'infoList', '请先完善材料信息'],
          ]),
        ),
      question: `是否确认${orderId ? '修改' : '提交'}?`,
      send: () =>
        procurementPlanStore.fetchPlanCreate(
          plainCopy({
            ...(orderId ? loaded.data : defaultInfo),
            ...values,
            ...project,
            infoList: lines.map((line) => ({ ...line, name: line.materialName })),
            id: orderId,
          }),
        ),
      needsAnswer: true,
      onSaved: onRefresh,
      next(id) {
        // An edit that began on the plan's details leads back to them.
        const below = navigation.getState().routes.at(-2)?.params as { orderId?: string } | undefined;
        if (orderId && isSameId(below?.orderId, orderId)) return closeScreen(route.key);
        const title = `${values.subjectName}采购计划单`;
        replaceScreen(route.key, 'ProcurementPlanDetail', { orderId: id as string, title, onRefresh });
      },
    });
  };

  return (
    <View style={styles.page}>
      <FormScrollView>
        <BorderedFrame style={styles.frame}>
          <SchemaForm ref={handle} formItems={fields} data={initial} enableCard={false} onChange={follow} />
        </BorderedFrame>
      </FormScrollView>
      <FooterButton text="确认" onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  frame: { margin: spaces.edge },
});
