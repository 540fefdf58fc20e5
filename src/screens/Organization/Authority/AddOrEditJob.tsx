import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import InputRow from '~/components/form/fields/InputRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PostAssignment } from '~/services/Organization/authority';
import { AuthorityStore } from '~/stores/Organization/AuthorityStore';
import { useStores } from '~/stores/useStores';
import { dangerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { AuthorityTree } from './AuthorityTree';
import { JobInviteHeader } from './JobInviteHeader';
import { JobUserRow } from './JobUserRow';

/** Makes a post, or changes or deletes one: its name, its people and what they may do. */
export default observer(function AddOrEditJob({ route }: ScreenProps<'AddOrEditJob'>) {
  const stores = useStores();
  const [store] = useState(() => new AuthorityStore(stores));
  const { data, onRefresh, ...params } = route.params;
  const { projectId } = useFormProject(params);
  const { isLoaded, loading, reload } = useLoaded(() => store.fetchAuthorityOverview(data, { projectId }), data?.id);

  const contents = useStable(() =>
    JSON.stringify([
      store.addOrEditJobName,
      store.jobSelectUserList.map(({ userId }) => userId),
      store.statisticsSelectAuthority(store.authorityOverview),
    ]),
  );
  const opened = useRef<string>(undefined);
  useEffect(() => {
    if (isLoaded) opened.current = contents();
  }, [isLoaded, contents]);
  useLeaveGuard(() => opened.current !== undefined && opened.current !== contents() && confirmLoss());

  const save = useSaving();
  const onSaved = () => onRefresh?.();
  const submit = () => {
    const { jobSelectUserList } = store;
    const positionName = store.addOrEditJobName.trim();
    const moduleIds = store.statisticsSelectAuthority(store.authorityOverview);
    const post = { projectId, positionName, userIds: jobSelectUserList.map(({ userId }) => userId), moduleIds };
    return save({
      check: () => (positionName ? (moduleIds.length ? undefined : '请选择岗位权限') : '请输入岗位名称'),
      send: () => (data ? store.editJobAuthority({ ...post, id: data.id }) : store.addJobAuthority(post)),
      done: data ? '岗位编辑成功' : '岗位添加成功',
      onSaved,
    });
  };
  const remove = async ({ id, positionName }: PostAssignment) => {
    const warning = '该岗位的人员将失去它带来的权限，删除后不能恢复';
    await confirm(warning, `确定删除“${positionName ?? '该岗位'}”吗？`, { confirm: '删除', isDanger: true });
    await save({ send: () => store.deleteJob({ projectId, id }), done: '岗位删除成功', onSaved });
  };
  const inviteHeader = () =>
    stores.checkPersonalProject() ? (
      <JobInviteHeader positionName={store.addOrEditJobName} projectId={projectId} />
    ) : null;

  useHeaderButton(data && '删除', () => data && remove(data), { color: dangerColor });

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <>
      <AuthorityTree
        store={store}
        data={store.authorityOverview}
        header={
          <>
            <View style={styles.post}>
              <InputRow
                label="岗位名称"
                placeholder="请输入"
                required
                noBorder={false}
                value={store.addOrEditJobName}
                onChange={(text) => store.changeJobName(String(text ?? ''))}
              />
              <JobUserRow
                label="岗位人员"
                placeholder="请选择"
                projectId={projectId}
                multi
                canNull
                hideNoSelect
                isSpace
                userList={store.jobSelectUserList}
                onChange={(people) => store.changeJobUserList(people)}
                listHeader={inviteHeader}
              />
            </View>
            <Text style={styles.caption}>
              选择岗位权限<Text style={styles.star}>*</Text>
            </Text>
          </>
        }
      />
      <FooterButton text={data ? '保存' : '确定'} onPress={submit} />
    </>
  );
});

const styles = StyleSheet.create({
  post: { backgroundColor: whiteColor },
  caption: { paddingTop: spaces.m, paddingHorizontal: spaces.m, fontSize: fontSizes.body, color: noteColor },
  star: { color: dangerColor },
});
