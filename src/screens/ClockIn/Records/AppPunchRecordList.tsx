import dayjs from 'dayjs';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { picker } from '~/components/pickers/picker';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { AppPunchRecord } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { dateLabels, getMonthData, labelsDate } from '~/utils/calendar';
import { quietly } from '~/utils/quietly';

const exceptionList = [
  { label: '是', value: true },
  { label: '否', value: false },
];

/** Below the years, next to the present one. */
const ALL_MONTHS = '全部月份';

const filters: FieldItem[] = [
  {
    key: 'month',
    label: '月份',
    dealShowValue: (month) => dayjs(`${month}-01`).format('YYYY年MM月'),
    onPress: (month, setMonth) => {
      picker({
        pickerTitleText: '请选择月份',
        pickerData: [...getMonthData(2010, dayjs().year()), ALL_MONTHS],
        selectedValue: dateLabels(month ?? dayjs().format('YYYY-MM')),
      }).then(
        (labels) => setMonth(labels[0] === ALL_MONTHS ? undefined : labelsDate(labels)),
        () => {},
      );
    },
  },
  { key: 'userId', label: '人员名称', comType: 'organization' },
  {
    key: 'isAbnormalCheat',
    label: '是否有异常',
    comType: 'list',
    list: exceptionList,
    labelKey: 'label',
    rowKey: 'value',
    isShowSearchInput: false,
  },
];

const columns: TableColumn<AppPunchRecord>[] = [
  { title: '姓名', width: 62, dataIndex: 'userName' },
  { title: '打卡时间', width: 120, dataIndex: 'attendanceTime' },
  {
    title: '打卡地点',
    width: 200,
    dataIndex: 'punchAddress',
    render: (address: string | null) =>
      address ? (
        <Row style={styles.place}>
          <MapPin size={14} color={noteColor} />
          <Text style={styles.address}>{address}</Text>
        </Row>
      ) : (
        '-'
      ),
  },
  { title: '设备唯一标识', width: 170, dataIndex: 'deviceId' },
  { title: '设备类型', width: 70, dataIndex: 'deviceTypeText' },
  { title: '异常', width: 136, dataIndex: 'abnormalCheat', render: (reason: string | null) => reason || '' },
];

/** Everybody's punches in the app, with what is suspicious about them. */
export default function AppPunchRecordList() {
  const store = useStores().attendanceStore.attendanceRecordStore;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <FilterBar fields={filters} onConfirm={(chosen) => quietly(store.getSearchList(chosen))} />
      <PagedListView
        store={store}
        rowKey="id"
        columns={columns}
        scrollX
        hasSideBorder
        hasRefresh={false}
        emptyTitle="暂无数据"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  place: { flex: 1, alignItems: 'center', gap: spaces.xs },
  address: { flex: 1, fontSize: fontSizes.note },
});
