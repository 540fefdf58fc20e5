import { StyleSheet, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { OptionList } from '~/components/lists/OptionList';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';
import type { PayChoice } from '~/services/Payment/payRequest';
import { whiteColor } from '~/theme/colors';
import { ChoiceRow } from '../ChoiceRow';
import type { ChoiceParams } from '../routes';

interface ChoiceSelectProps {
  route: { key: string; params: ChoiceParams };
  choices: Loaded<readonly PayChoice[]>;
  placeholder: string;
}

/** One record by its name; a tap takes it. */
export function ChoiceSelect({ route: { key, params }, choices, placeholder }: ChoiceSelectProps) {
  const take = (choice: PayChoice) => {
    closeScreen(key);
    params.callBack?.(choice);
  };
  return (
    <View style={styles.page}>
      <LoadState loading={choices.loading} onRefresh={choices.reload}>
        {() => (
          <OptionList
            list={choices.data}
            placeholder={placeholder}
            autoFocus={false}
            isShowAll={false}
            style={styles.list}
            renderItem={({ item }) => (
              <ChoiceRow label={item.name} selected={item.id === params.initData?.id} onPress={() => take(item)} />
            )}
          />
        )}
      </LoadState>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  list: { maxHeight: '100%' },
});
