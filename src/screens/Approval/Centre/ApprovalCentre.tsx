import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Text } from '~/components/text/Text';
import type { FilterGroup } from '~/services/workflow';
import type { PageType } from '~/stores/NewApprovalStore';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { ApprovalCentreList } from './ApprovalCentreList';
import { ANY, ApprovalFilterDrawer, NO_FILTER } from './shared/ApprovalFilterDrawer';

/** The company's projects as options of the drawer; for an `observer`. */
export function useProjectGroup(): FilterGroup {
  const { projectStore } = useStores();
  useLoaded(() => projectStore.fetchCompanyProjects());
  const data = projectStore.companyProjectList.flatMap(({ projectId, projectName }) =>
    projectId ? [{ key: projectId, title: projectName }] : [],
  );
  return { title: '项目', type: 'project', data };
}

/** A list of approvals with its filter, which lasts as long as the screen. */
export function ApprovalCentre({ pageType, groups }: { pageType: PageType; groups: readonly FilterGroup[] }) {
  const [filter, setFilter] = useState(NO_FILTER);
  const [isOpen, setOpen] = useState(false);
  useHeaderButton('筛选', () => setOpen(true));

  const labelOf = (field: 'status' | 'type') =>
    groups.find(({ type }) => type === field)?.data?.find(({ key }) => key === filter[field])?.title ?? '全部';

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      {(filter.type !== ANY || filter.status !== ANY) && (
        <View style={styles.bar}>
          <FilterCaption title="状态:" content={labelOf('status')} />
          <FilterCaption title="类型:" content={labelOf('type')} />
          <TouchableOpacity
            style={styles.close}
            onPress={() => setFilter({ ...filter, status: ANY, type: ANY, project: ANY })}
            accessibilityRole="button"
            accessibilityLabel="清除筛选"
          >
            <X size={18} color={grayTextColor} />
          </TouchableOpacity>
        </View>
      )}
      <ApprovalCentreList pageType={pageType} filter={filter} />
      <ApprovalFilterDrawer
        visible={isOpen}
        tabItems={groups}
        value={filter}
        onConfirm={setFilter}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const FilterCaption = ({ title, content }: { title: string; content: string }) => (
  <Text numberOfLines={1} style={styles.caption}>
    {title} <Text style={styles.content}>{content}</Text>
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingLeft: spaces.edge,
    backgroundColor: '#F6F6F6',
  },
  caption: { flexShrink: 1, fontSize: 14 },
  content: { fontSize: 14, fontWeight: 'bold', color: grayTextColor },
  close: { marginLeft: 'auto', width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
