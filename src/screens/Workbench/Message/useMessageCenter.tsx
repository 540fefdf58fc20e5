import { useEffect, useReducer, useState } from 'react';
import { PlainConfirmDialog } from '~/components/dialogs/PlainConfirmDialog';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useStable } from '~/components/hooks/useStable';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { MessageList } from './MessageList';

const tabs = [{ heading: '全部' }, { heading: '未读', read: false }, { heading: '已读', read: true }];

/** What both message centres are made of: the three lists, and marking everything as read. */
export function useMessageCenter(companyId?: string) {
  const { notificationStore } = useStores();
  const [diffFactor, raise] = useReducer((count: number) => count + 1, 1);
  const [isAsking, setAsking] = useState(false);
  const count = useStable(() => quietly(notificationStore.fetchReadStatus()));

  useEffect(() => {
    count();
  }, [count]);

  const reload = () => {
    raise();
    count();
  };
  const readAll = () => {
    setAsking(false);
    quietly(notificationStore.fetchReadAll().then(reload));
  };

  const content = (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <TabView
        onChangeTab={reload}
        renderTabBar={(bar) => <UnderlineTabBar {...bar} main />}
        textStyle={{ color: grayTextColor }}
        activeTextStyle={{ color: primaryColor }}
        pages={tabs.map(({ heading, read }) => ({
          heading,
          content: (isShown: boolean) => (
            <MessageList
              read={read}
              diffFactor={diffFactor}
              companyId={companyId}
              isShown={isShown}
              onRefresh={count}
            />
          ),
        }))}
      />
      <PlainConfirmDialog
        visible={isAsking}
        title="全部标记已读"
        content="将所有未读消息全部标记已读状态"
        rightText="确定"
        onRightClick={readAll}
        onLeftClick={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </>
  );
  return { content, reload, askReadAll: () => setAsking(true) };
}
