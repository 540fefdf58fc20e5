import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { faultOf, useFaults } from '~/components/form/faults';
import InputRow from '~/components/form/fields/InputRow';
import { MarkedField } from '~/components/form/MarkedField';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { backTo, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { statusBarBlueColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { MATERIAL_ADDED, MaterialsAddEnum } from './newMaterial';

const fields = [
  { key: 'materialName', label: '材料名称', placeholder: '请输入材料名', required: true },
  { key: 'unit', label: '材料单位', placeholder: '请输入材料单位', required: true },
  { key: 'specification', label: '材料规格', placeholder: '请输入材料规格', required: false },
] as const;

/** A material that the library lacks; it goes straight into the cart of the flow that asked for it. */
export default function MaterialsAdd({ route: { key: routeKey, params } }: ScreenProps<'MaterialsAdd'>) {
  const { materialsInquiryStore: store } = useStores();
  const isInquiry = Number(params.source) === MaterialsAddEnum.Inquiry;
  const { projectId } = useFormProject();
  const [typed, setTyped] = useState<MaterialRow>({});
  const noteChange = useUnsavedWork();
  const faults = useFaults();
  const save = useSaving();

  const add = () =>
    save({
      check: () =>
        faults.mark(
          faultOf(fields.map(({ key, placeholder, required }) => [required && !typed[key]?.trim(), key, placeholder])),
        ),
      async send() {
        const material = { ...typed, projectId };
        const created = await (isInquiry ? store.addMaterial(material) : store.addRegisterMaterial(material));
        if (!created) refuse('材料没有添加成功，请重试');
      },
      next() {
        const picker = isInquiry ? 'MaterialsInquiry' : 'ProcurementRegister';
        if (!backTo(picker)) replaceScreen(routeKey, picker);
        DeviceEventEmitter.emit(MATERIAL_ADDED, true);
      },
    });

  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <FormScrollView>
        <SectionCard>
          {fields.map(({ key, ...row }, index) => (
            <MarkedField key={key} refusal={faults.of(key)}>
              <InputRow
                {...row}
                noBorder={index === fields.length - 1}
                isSpace={false}
                value={typed[key]}
                onChange={(text) => {
                  noteChange();
                  if (faults.of(key)) faults.mark();
                  setTyped((before) => ({ ...before, [key]: text }));
                }}
              />
            </MarkedField>
          ))}
        </SectionCard>
      </FormScrollView>
      <FooterButton text="确认添加新材料" onPress={add} />
    </>
  );
}
