import { useRoute } from '@react-navigation/native';
import { closeScreen } from '~/navigation/navigate';
import { Button } from '../controls/Button';
import { EmptyView } from './EmptyView';

/** Stands in place of a record that the service no longer has. */
export function GoneView() {
  const { key } = useRoute();
  return (
    <EmptyView
      code="content"
      title="这条记录不存在，可能已被删除"
      action={
        <Button bordered onPress={() => closeScreen(key)}>
          返回上一页
        </Button>
      }
    />
  );
}
