import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { DataList } from '~/components/lists/DataList';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';

type Props = ScreenProps<'ContractProjectSelect'>;

export default withLoading<Props>(
  ({ contractStore }) => contractStore.projectListLoading,
  ({ contractStore }) => contractStore.fetchCompanyProjects(),
)(
  observer(function ContractProjectSelect({ route }: Props) {
    const { type } = route.params;
    const { companyProjectList } = useStores().contractStore;
    return (
      <DataList
        data={companyProjectList}
        rowKey="projectId"
        emptyCode="content"
        renderRow={({ item: { projectId, projectName } }) => (
          <TouchableOpacity
            style={styles.card}
            onPress={() =>
              navigate(type === '1' ? 'ContractList' : 'ContractManage', { type, projectId: projectId ?? undefined })
            }
            accessibilityRole="button"
          >
            <Text style={styles.name} numberOfLines={2}>
              {projectName}
            </Text>
            <Chevron />
          </TouchableOpacity>
        )}
      />
    );
  }),
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 65,
    marginHorizontal: 12,
    marginTop: 10,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold' },
});
