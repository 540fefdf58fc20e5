import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PositionIdName } from '~/services/Organization/authority';
import { AuthorityStore } from '~/stores/Organization/AuthorityStore';
import { statisticsSelectAuthorityName } from '~/stores/Organization/authorityTree';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { AssignToPostModal, type Refusal } from './AssignToPostModal';
import { AuthorityTree } from './AuthorityTree';
import { PersonCard } from './PersonCard';

/** What one person may do, and adding to it through one of the person's posts. */
export default observer(function PersonnelAuthority({ navigation, route }: ScreenProps<'PersonnelAuthority'>) {
  const stores = useStores();
  const [store] = useState(() => new AuthorityStore(stores));
  const { userId, onRefresh } = route.params;
  const { projectId, projectName } = useFormProject(route.params);
  const [isChange, setChange] = useState(false);
  const [isAssigning, setAssigning] = useState(false);
  const [refusal, setRefusal] = useState<Refusal>();
  const [, run] = useRunning();
  const { avatar, userName, phone, positionIdNames } = store.personOwnJobData;
  const posts = positionIdNames ?? [];
  const chosenNames = statisticsSelectAuthorityName(store.authorityOverview);

  const isChosen = () => isChange && chosenNames.length > 0;
  useLeaveGuard(() => isChosen() && confirmLoss(), { mayHoldWork: isChosen });

  const person = { projectId, userId };
  const { isLoaded, loading, reload } = useLoaded(
    () => Promise.all([store.fetchPersonnelJobs(person), store.fetchPersonnelAuthority(person)]),
    person,
  );

  useLayoutEffect(() => navigation.setOptions({ title: isChange ? '权限配置' : '查看权限' }), [navigation, isChange]);
  useHeaderButton(!isChange && '修改权限', () => setChange(true));

  const openPosts = () => {
    setRefusal(undefined);
    setAssigning(true);
  };
  const assign = (post: Partial<PositionIdName>) =>
    run(async () => {
      const moduleIds = store.statisticsSelectAuthority(store.authorityOverview);
      const answer = await store.addPersonnelAuthority({ projectId, moduleIds, ...post, userId });
      if (answer?.state === false) return setRefusal({ message: answer.msg || '权限没有保存，请稍后重试' });
      setAssigning(false);
      Toast.show('权限配置成功');
      onRefresh?.();
      closeScreen(route.key);
    });

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <>
      <PersonCard avatar={avatar} userName={userName} phone={phone}>
        <Text numberOfLines={1}>{posts.map(({ positionName }) => positionName).join('、')}</Text>
        {projectName && <Text note>{projectName}</Text>}
      </PersonCard>
      <Text style={styles.caption}>{isChange ? `增加权限数量：${store.personAuthorityNums}` : '已配置权限如下：'}</Text>
      <View style={styles.tree}>
        <AuthorityTree
          store={store}
          data={isChange ? store.authorityOverview : store.personOwnAuthority}
          canClick={isChange}
        />
      </View>
      {isChange && <FooterButton text="保存" disabled={!chosenNames.length} onPress={openPosts} />}
      <AssignToPostModal
        visible={isAssigning}
        authorityList={chosenNames}
        positionIdNames={posts}
        errorMsg={refusal}
        onErrorShow={(message) => setRefusal({ message })}
        onLeftClick={() => setAssigning(false)}
        onRightClick={assign}
        onClose={() => {
          Keyboard.dismiss();
          setRefusal(undefined);
        }}
      />
    </>
  );
});

const styles = StyleSheet.create({
  caption: { paddingHorizontal: spaces.m, paddingTop: spaces.edge, fontSize: fontSizes.body, color: grayTextColor },
  tree: { flex: 1 },
});
