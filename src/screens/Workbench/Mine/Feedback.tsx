import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { hostModule } from '~/native/host';
import { getCurrentLocation } from '~/native/NativeBridge';
import { isIOS } from '~/native/platform';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

const labelStyle = { fontWeight: 'bold' };

const fields: FormFieldSchema[] = [
  {
    dataKey: 'content',
    label: '问题描述与建议',
    type: 'textarea',
    comConfig: {
      labelStyle,
      maxNum: 200,
      hasBorder: true,
      inputStyle: { minHeight: 200 },
      placeholder: '请用10个字描述问题，并添加截图，这有助于问题快速解决。',
    },
  },
  { dataKey: 'feedbackFile', label: '图片上传', type: 'pictureUpload', comConfig: { labelStyle, imageSize: 66 } },
];

/** Nobody is asked for the right only for this. */
async function positionIfPermitted() {
  if (isIOS()) return getCurrentLocation();
  const answer = await hostModule('PermissionModule')?.hasLocationPermission?.();
  return answer?.hasPermission === 'true' ? getCurrentLocation() : {};
}

export default function Feedback({ route }: ScreenProps<'Feedback'>) {
  const { homeStore } = useStores();
  const { source = 1 } = route.params;
  const { projectId } = useFormProject(route.params);
  const form = useRef<SchemaFormHandle>(null);
  const { data: latLon = {} } = useLoaded(positionIfPermitted, source);
  const [isFilled, setFilled] = useState(false);
  const [isThanking, setThanking] = useState(false);

  const isUnsent = useRef(false);
  useLeaveGuard(() => isUnsent.current && isFilled && confirmLoss());

  const submit = async () => {
    const { content, feedbackFile } = (await form.current?.submit()) ?? {};
    await homeStore.fetchFeedback({
      content: content || undefined,
      feedbackFile,
      source,
      projectId,
      latLon,
    });
    isUnsent.current = false;
    setThanking(true);
  };

  return (
    <View style={styles.page}>
      <SchemaForm
        ref={form}
        hasScroll
        enableCard={false}
        contentContainerStyle={styles.form}
        formItems={fields}
        onChange={(_, __, { content, feedbackFile }) => {
          isUnsent.current = true;
          setFilled(Boolean(content || feedbackFile?.length));
        }}
      />
      <FooterButton transparentBackground text="提交反馈" disabled={!isFilled} onPress={submit} />
      <ConfirmDialog
        visible={isThanking}
        title="感谢您的反馈！Vorrim将为您提供更好的服务"
        onlyText="确定"
        onOnlyClick={() => setThanking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  form: { paddingHorizontal: spaces.m },
});
