import { observer } from 'mobx-react-lite';
import { RefreshControl, ScrollView } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import { NativeShare } from '~/native/NativeShare';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { OrderActions } from './OrderActions';
import { RectificationSheet } from './shared/RectificationSheet';

/** One order to put a problem right, with what the person may do about it now. */
export default observer(function RectifyDetails({ route }: ScreenProps<'RectifyDetails'>) {
  const { id, onRefresh } = route.params;
  const { rectifyStore, orgName } = useStores();
  const order = useLoaded(() => rectifyStore.fetchRectificationDetails({ id }), id);

  useHeaderButton(
    '分享',
    () => NativeShare.shareWeb(`来自${orgName ?? ''}的分享`, `/rectificationDetail.html?id=${id}`, '整改单'),
    { color: whiteColor },
  );

  if (!order.isLoaded || isEmptyRecord(order.data)) {
    return <LoadState loading={order.loading} onRefresh={order.reload} isGone />;
  }
  const reload = () => {
    onRefresh?.();
    return order.reload();
  };
  return (
    order.data && (
      <>
        {failureOf(order.loading) ? (
          <LoadState loading={order.loading} onRefresh={order.reload} />
        ) : (
          <ScrollView refreshControl={<RefreshControl refreshing={order.loading === 1} onRefresh={reload} />}>
            <RectificationSheet dataSource={order.data} />
          </ScrollView>
        )}
        {/* What could be done before a failed reload may be wrong now; a reply half written stays. */}
        <OrderActions
          key={id}
          routeKey={route.key}
          order={{ ...order.data, id }}
          reload={reload}
          onRefresh={onRefresh}
          disabled={order.loading !== 0}
        />
      </>
    )
  );
});
