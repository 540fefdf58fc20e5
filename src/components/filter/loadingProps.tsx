import type { LoadingFlag } from '../../framework/loading';
import { Button } from '../controls/Button';
import type { EmptyViewProps } from '../states/EmptyView';

/** What a list without options shows while they load, and when they couldn't be loaded. */
export function loadingProps(flag: LoadingFlag, reload: () => void): EmptyViewProps | undefined {
  if (!flag) return undefined;
  if (flag === 1) return { isLoading: true };
  return {
    code: '500',
    style: { paddingTop: 20, paddingBottom: 20 },
    title: flag.message || '加载失败',
    action: (
      <Button bordered onPress={reload}>
        重新加载
      </Button>
    ),
    actionStyle: { marginTop: 12 },
  };
}
