import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import type { FilterGroup } from '~/services/Approval/approval';
import { NewPageTypeEnum, type PageType } from '~/stores/Approval/NewApprovalStore';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { ApprovalCentreList } from './ApprovalCentreList';
import { ANY, ApprovalFilterDrawer, NO_FILTER } from './shared/ApprovalFilterDrawer';

/** What the approvals of one kind can be filtered by, and what of it couldn't be loaded. */
function useFilterGroups(pageType: PageType) {
  const { newApprovalStore, projectStore } = useStores();
  const isSponsor = pageType === NewPageTypeEnum.Sponsor;
  const states = useLoaded(async () => (isSponsor ? newApprovalStore.getLaunchApprovalFliterList(0) : []), isSponsor);
  const projects = useLoaded(() => projectStore.fetchCompanyProjects());
  const data = projects.data?.flatMap(({ projectId, projectName }) =>
    projectId ? [{ key: projectId, title: projectName }] : [],
  );
  const groups: FilterGroup[] = [...(states.data ?? []), { title: '项目', type: 'project', data }];
  if (pageType === NewPageTypeEnum.Copy) groups.push({ title: '时间', type: 'time' });
  return { groups, failed: [states, projects].filter(({ loading }) => failureOf(loading)) };
}

/** A list of approvals with its filter, which lasts as long as the screen. */
export function ApprovalCentre({ pageType }: { pageType: PageType }) {
  const { groups, failed } = useFilterGroups(pageType);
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
      >
        {failed.length > 0 && (
          <RetryLine
            loading={failed[0].loading}
            onRetry={() => {
              for (const { reload } of failed) reload();
            }}
          />
        )}
      </ApprovalFilterDrawer>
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
