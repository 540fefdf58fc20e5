import { useEffect, useRef } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import TextareaField from '~/components/form/fields/TextareaField';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { backTo, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SiteProblem } from '~/services/SiteCircle/siteCircle';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { SelectPartRow } from './SelectPartRow';

const fieldsFor = (isFromCamera: boolean, isFixedProject: boolean): FormFieldSchema[] => [
  {
    dataKey: 'content',
    component: TextareaField,
    comConfig: { numberOfLines: 5, placeholder: '请输入问题描述内容...', extraStyle: { paddingVertical: spaces.edge } },
  },
  {
    dataKey: 'photos',
    component: PictureUploadField,
    comConfig: { imageSize: 76, hasTakePhoto: !isFromCamera, extraStyle: { paddingBottom: spaces.edge } },
  },
  {
    dataKey: 'project',
    group: true,
    label: '选择项目',
    component: SelectProjectRow,
    comConfig: { placeholder: '请选择', disabled: isFixedProject },
  },
  {
    dataKey: 'position',
    label: '施工部位',
    component: SelectPartRow,
    comConfig: { placeholder: '请输入' },
    relations: ['project'],
    relationConfig: {
      project: { prev: 'touch', prevMsg: '请先选择项目', init: true, props: { projectId: 'id' } },
    },
  },
];

const schemas = [true, false].map((isFromCamera) => [true, false].map((isFixed) => fieldsFor(isFromCamera, isFixed)));

/** Puts a problem on site into the circle: a new one, a note or a photo from the camera. */
export default function CirclePublish({ route }: ScreenProps<'CirclePublish'>) {
  const { data, type, isShare, project: given } = route.params;
  const root = useStores();
  const isFromCamera = type === 'watermark';
  const { projectId, projectName } = useFormProject();
  const form = useRef<SchemaFormHandle>(null);
  const changed = useUnsavedWork();
  const save = useSaving();
  const here = useHere();
  // The camera keeps no photo that it has handed over.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the form opens
  useEffect(() => {
    if (isFromCamera) changed();
  }, []);

  const publish = async () => {
    const values = (await form.current?.submit('请检查表单内容')) ?? {};
    await save({
      check: () => (values.content?.trim() || values.photos?.length ? undefined : '问题描述和图片必须填一项'),
      send: () => root.circleStore.publish(bodyOf(values, data?.id, isFromCamera)),
      done: isFromCamera ? undefined : isShare ? '分享工地圈成功' : '发布成功',
      next: isFromCamera && isShare ? () => quietly(leadOn()) : undefined,
    });
  };
  const leadOn = async () => {
    const choice = await here(
      showActionSheet({ title: '分享成功', options: ['继续拍摄', '去工地圈'], cancelIndex: 1 }),
    );
    const next = choice === 0 ? 'WaterCamera' : 'CircleIndex';
    if (!backTo(next)) replaceScreen(route.key, next);
  };

  const own = root.checkPersonalProject() && projectId ? { id: projectId, title: projectName } : undefined;
  return (
    <>
      <SchemaForm
        ref={form}
        hasScroll
        formItems={schemas[isFromCamera ? 0 : 1][own && !given ? 0 : 1]}
        data={{ content: data?.content, photos: data?.photos, project: given ?? own }}
        onChange={changed}
      />
      <FooterButton text="确认" onPress={publish} />
    </>
  );
}

const bodyOf = (
  { content, photos, project, position }: FormValues,
  id: string | undefined,
  isFromCamera: boolean,
): SiteProblem => ({
  content: content || undefined,
  photos,
  position: position || undefined,
  projectId: project?.id || undefined,
  projectName: project?.id ? project.title : undefined,
  id,
  isCallback: !isFromCamera,
  isShare: isFromCamera || undefined,
  rectifierSelected: 0,
});
