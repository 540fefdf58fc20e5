import { Button } from '~/components/controls/Button';
import { EmptyView } from '~/components/states/EmptyView';

/** In place of a document or page that could not be opened. */
export const OpenFailure = ({ onRetry }: { onRetry?: () => void }) => (
  <EmptyView
    code="500"
    title={onRetry ? '打不开：网络不稳，或手机不能预览这种格式' : '地址无效，打不开'}
    action={onRetry && <Button onPress={onRetry}>重新加载</Button>}
  />
);
