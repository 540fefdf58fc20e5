import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { toFailure } from '~/utils/mistakes';
import { isRecord } from '~/utils/plainCopy';
import { NoNetworkView } from './NoNetworkView';

/**
 * Puts a screen behind the flag of its load, which runs when the screen opens and again when the person
 * asks for it after a failure. Its record lies in a store, so it also runs when the screen is given other
 * parameters, and when another screen of its kind has closed above it, unless it `keepsOwn` record:
 *
 *     export default withLoading(
 *       ({ team }) => team.baseInfoLoading,
 *       ({ team }, { route }: ScreenProps<'GroupBaseInfo'>) => team.getBaseInfo(route.params),
 *     )(function GroupBaseInfo() { … });
 */
export function withLoading<Props extends object>(
  getState: (stores: RootStore, props: Props) => LoadingFlag,
  load: (stores: RootStore, props: Props) => Promise<unknown>,
  { keepsOwn = false } = {},
) {
  /** The open screens of this kind; the store holds the record of the last. */
  const open = observable.array<object>([], { deep: false });

  return (Screen: ComponentType<Props>) => {
    const Gate = observer(function Gate(props: Props) {
      const stores = useStores();
      const [self] = useState({});
      const [hasStarted, setStarted] = useState(false);
      const message = useRef('网络错误');
      const wasShown = useRef(false);
      const wasCovered = useRef(false);
      const isCovered = open.includes(self) && open[open.length - 1] !== self;
      wasCovered.current ||= isCovered;
      const isKept = keepsOwn && wasShown.current && wasCovered.current;

      const start = () => {
        load(stores, props).catch(toFailure);
      };
      useEffect(() => {
        runInAction(() => open.push(self));
        return () => void runInAction(() => open.remove(self));
      }, [self]);
      // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the store becomes this screen's
      useEffect(() => {
        if (!isCovered && !isKept) start();
        setStarted(!isCovered);
      }, [isCovered]);

      const ownFlag = isCovered || !hasStarted ? 1 : getState(stores, props);
      const flag = isKept ? 0 : ownFlag;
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

    return function WithLoading(props: Props) {
      const { route } = props as { route?: { params?: object } };
      return <Gate key={JSON.stringify(subjectOf(route?.params))} {...props} />;
    };
  };
}

/** What tells one record from another among the parameters: their plain values, not their lists and callbacks. */
function subjectOf(value: unknown, depth = 2): unknown {
  if (typeof value !== 'object') return value;
  if (!depth || !isRecord(value)) return undefined;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, subjectOf(member, depth - 1)]));
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
