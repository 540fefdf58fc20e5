import { StyleSheet, View } from 'react-native';
import { Button } from '../controls/Button';
import { EmptyView } from './EmptyView';
import { useSaidHere } from './useSaidHere';

interface NoNetworkViewProps {
  title?: string;
  /** See `EmptyView`. */
  code?: string;
  isLoading?: boolean;
  onRefresh?: () => void;
}

/** A whole page that could not be loaded, or still loads. */
export function NoNetworkView({ title = '暂时没有网络', code = '500', isLoading, onRefresh }: NoNetworkViewProps) {
  useSaidHere(isLoading ? undefined : title);
  return (
    <View style={styles.page}>
      <EmptyView
        title={title}
        code={code}
        isLoading={isLoading}
        onRefresh={onRefresh}
        action={
          onRefresh && (
            <Button bordered onPress={onRefresh}>
              立即刷新
            </Button>
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, flexShrink: 1 } });
