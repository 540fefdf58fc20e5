import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { closeScreen } from '~/navigation/navigate';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import { whiteColor } from '~/theme/colors';

export const sheetTable = { ...quietTable, scrollX: false, rowHeight: 48 };

/** The sheets of a request, only to be read. */
export function ChosenSheets<Sheet>(table: { columns: TableColumn<Sheet>[]; dataSource?: readonly Sheet[] | null }) {
  const { key } = useRoute();
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <DataTable {...sheetTable} {...table} scrollY />
      </View>
      <FooterButton text="确定" onPress={() => closeScreen(key)} />
    </View>
  );
}

interface SheetChoiceProps<Sheet> {
  /** What "确定" hands back; it waits while there is nothing to hand back. */
  chosen?: readonly Sheet[] | false;
  callBack?: (sheets?: readonly Sheet[]) => void;
  children: ReactNode;
}

/** A table to choose from. "取消" gives up the whole choice, where the way back leaves it as it was. */
export function SheetChoice<Sheet>({ chosen, callBack, children }: SheetChoiceProps<Sheet>) {
  const { key } = useRoute();
  const navigation = useNavigation();
  const answer = (sheets?: readonly Sheet[]) => {
    if (!navigation.isFocused()) return;
    callBack?.(sheets);
    closeScreen(key);
  };
  return (
    <View style={styles.page}>
      <View style={styles.page}>{children}</View>
      <TwoButtonBar
        rightText="确定"
        rightProps={{ disabled: !chosen }}
        onLeft={() => answer()}
        onRight={() => chosen && answer(chosen.length ? chosen : undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
