import { navigate, replaceScreen } from '~/navigation/navigate';

/** The result page: its key on the stack, and the order that it tells of. */
interface Place {
  key: string;
  id?: string;
}

interface Way {
  text: string;
  /** Missing where the page itself knows what to do. */
  go?: (place: Place) => void;
}

interface Result {
  title: string;
  first: Way;
  second: Way;
}

const seeOrder = (show?: boolean): Way => ({
  text: '查看详情',
  go: ({ key, id }) => replaceScreen(key, 'TailingRecordDetail', { id: id ?? '', show }),
});

const toRecords = () => navigate('TailingRecord');

const handedOver: Result = {
  title: '出库成功',
  first: { text: '完成', go: ({ key }) => replaceScreen(key, 'TailingSellRegister', {}) },
  second: seeOrder(true),
};

/** What has been done, by the `type` that the page is opened with, and where it leads from there. */
const results: Record<number, Result> = {
  1: { ...handedOver, first: { text: '完成', go: () => navigate('TailingSellRegister') } },
  2: {
    title: '材料新增成功',
    first: { text: '完成', go: () => navigate('TailingSellList') },
    second: { text: '继续添加', go: ({ key }) => replaceScreen(key, 'TailingSellCreate', {}) },
  },
  3: { title: '入库成功', first: { text: '完成', go: toRecords }, second: seeOrder() },
  4: { title: '撤销成功', first: { text: '重新出库' }, second: { text: '返回', go: toRecords } },
};

export const resultOf = (type?: number) => results[Number(type)] ?? handedOver;
