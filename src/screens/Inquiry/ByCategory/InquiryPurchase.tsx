import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';
import { InquirySubjectTable } from './InquirySubjectTable';

/** The service numbers its groups otherwise than the tabs. */
const tabs = [
  { heading: '待询价', value: 1, group: 3 },
  { heading: '已询价', value: 2, group: 4 },
  { heading: '不可询价', value: 3, group: 1 },
];

/** The project's categories of materials, by how far their inquiry has come. */
export default function InquiryPurchase() {
  const { inquiryStore } = useStores();
  const project = useFormProject();
  const { projectId } = project;
  const { data: groups, loading, reload } = useLoaded(() => inquiryStore.fetchInquiryList({ projectId }));
  useTagRefresh('InquirySubjectsTag', reload);
  useHeaderButton('确认材料', () => navigate('InquiryMaterialConfirm', project));

  if (!groups) return <LoadState loading={loading} onRefresh={reload} />;
  const pages = tabs.map(({ heading, value, group }) => ({
    heading,
    content: (
      <InquirySubjectTable type={value} project={project} list={groups.find(({ type }) => type === group)?.listVO} />
    ),
  }));
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <TabView pages={pages} />
    </>
  );
}
