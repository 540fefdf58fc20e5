import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel } from '~/components/filter/ChipFilterPanel';
import { DataList } from '~/components/lists/DataList';
import { SwipeRow } from '~/components/lists/SwipeRow';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { people } from '../service/data/people';

const departments = [...new Set(people.map(({ department }) => department))];
const groups = [
  { key: 'department' as const, title: '部门', options: departments.map((value) => ({ label: value, value })) },
];
const everybody = { department: '' };

export default function ListPieces() {
  const [rows, setRows] = useState(departments.flatMap((name) => people.filter((one) => one.department === name)));
  const [filter, setFilter] = useState(everybody);
  const [isFiltering, setFiltering] = useState(false);
  return (
    <>
      <Button onPress={() => setFiltering(true)}>筛选</Button>
      <DataList
        data={rows.filter(({ department }) => department.includes(filter.department))}
        rowKey="userId"
        groupOf={({ department }) => department}
        renderRow={({ item }) => (
          <SwipeRow actions={[{ text: '删除', onPress: () => setRows(rows.filter((one) => one !== item)) }]}>
            <Text style={styles.row}>{item.userName}</Text>
          </SwipeRow>
        )}
      />
      <SideDrawer visible={isFiltering} onClose={() => setFiltering(false)}>
        <ChipFilterPanel
          groups={groups}
          value={filter}
          empty={everybody}
          onConfirm={(chosen) => {
            setFilter(chosen);
            setFiltering(false);
          }}
        />
      </SideDrawer>
    </>
  );
}

const styles = StyleSheet.create({ row: { padding: spaces.edge, backgroundColor: whiteColor } });
