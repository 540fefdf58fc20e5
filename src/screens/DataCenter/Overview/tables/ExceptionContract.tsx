/*
 * Draws the contracts handed over in the route parameters as a scrolling table, and opens the
 * detail page of the one pressed.
 */
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { DataTable } from '~/components/table/DataTable';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { contractColumns } from '../overviewColumns';

/** The contracts in which something is wrong, as the card had them. */
export default function ExceptionContract({ route }: ScreenProps<'ExceptionContract'>) {
  // Nothing is requested here, so the rows are as old as the card's answer. The list may be null
  // or missing and is passed to the table unchanged.
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <DataTable
        hasSideBorder
        scrollY
        columns={contractColumns}
        dataSource={route.params.exceptionList}
        onRow={({ id }) => ({ onPress: () => push('ContractDetail', { id }) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 8, backgroundColor: whiteColor } });
