import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf, type LoadingFlag } from '../../framework/loading';
import type { RootStore } from '../../stores/RootStore';
import { useStores } from '../../stores/useStores';
import { NoNetworkView } from './NoNetworkView';

/**
 * Puts a screen behind the flag of its load, which runs when the screen opens and again when the person
 * asks for it after a failure:
 *
 *     export default withLoading(
 *       ({ team }) => team.baseInfoLoading,
 *       ({ team }, { route }: ScreenProps<'GroupBaseInfo'>) => team.getBaseInfo(route.params),
 *     )(function GroupBaseInfo() { … });
 */
export function withLoading<Props extends object>(
  getState: (stores: RootStore, props: Props) => LoadingFlag,
  load: (stores: RootStore, props: Props) => Promise<unknown>,
) {
  return (Screen: ComponentType<Props>) =>
    observer(function WithLoading(props: Props) {
      const stores = useStores();
      const [isOpening, setOpening] = useState(true);
      const message = useRef('网络错误');
      const wasShown = useRef(false);

      const start = () => {
        load(stores, props).catch(ignore);
      };
      // biome-ignore lint/correctness/useExhaustiveDependencies: once
      useEffect(() => {
        start();
        setOpening(false);
      }, []);

      const flag = isOpening ? 1 : getState(stores, props);
      message.current = failureOf(flag)?.message || message.current;
      if (!flag) wasShown.current = true;
      return (
        <>
          {flag ? <NoNetworkView title={message.current} isLoading={flag === 1} onRefresh={start} /> : null}
          {wasShown.current && (
            // A screen that loads again keeps what the person did in it.
            <View style={flag ? styles.hidden : styles.shown}>
              <Screen {...props} />
            </View>
          )}
        </>
      );
    });
}

/** The flag tells of a failure. */
const ignore = () => {};

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
