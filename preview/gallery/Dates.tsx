import { useState } from 'react';
import { DateRangeField } from '~/components/pickers/DateRangeField';
import { DateRangeSheet, type DateRangeSheetProps } from '~/components/pickers/DateRangeSheet';
import { DateWheel, type DateWheelProps } from '~/components/pickers/DateWheel';
import { pickerDate, pickerMonth, pickerTime, pickerType } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { Demo, DemoButton, DemoPage } from './Demo';

export default function Dates() {
  return (
    <DemoPage>
      <Demo title="pickerDate、pickerMonth、pickerTime、pickerType">
        <Choice text="日期" open={(selectedValue) => pickerDate({ selectedValue: selectedValue ?? '2026-01-31' })} />
        <Choice text="今天以前的日期" open={(selectedValue) => pickerDate({ selectedValue, maxDate: Date.now() })} />
        <Choice text="月份" open={(selectedValue) => pickerMonth({ selectedValue })} />
        <Choice
          text="时间"
          open={(selectedValue) =>
            pickerTime({ selectedValue, pickerTitleText: '请选择时间', hours: ['12', '13', '14'] })
          }
        />
        <Choice
          text="供应商"
          open={(selectedValue) => pickerType({ pickerData: suppliers, selectedValue }).then((one) => one?.label)}
        />
        <Choice text="空列表" open={() => pickerType<{ label: string }>({ pickerData: [] }).then(() => '没有可选项')} />
      </Demo>
      <Demo title="DateRangeSheet">
        <Range text="选择延期时间" type="day" startDate="2026-01-31" allowClear isClean />
        <Range text="提交进度" type="month" defaultEndPlaceholder="完成后填写" isEmpty />
        <Range text="选择年份" type="year" />
      </Demo>
      <Demo title="DateRangeField">
        <DateRangeField title="计划时间" type="day" hint endDate="2026-03-31" />
      </Demo>
      <Wheel title="DateWheel：日" type="day" value="2026-01-31" />
      <Wheel title="DateWheel：月" type="month" />
      <Wheel title="DateWheel：上午、下午" type="halfDay" />
      <Wheel title="DateWheel：时间" type="time" value="08:30" />
    </DemoPage>
  );
}

const suppliers = ['杭州城东建材有限公司', '浙江省建筑工程机械设备租赁服务有限责任公司第三分公司', '李师傅'].map(
  (label) => ({ label }),
);

function Choice({ text, open }: { text: string; open: (value?: string) => Promise<string | undefined> }) {
  const [value, setValue] = useState<string>();
  return <DemoButton text={`${text}：${value ?? '请选择'}`} onPress={() => open(value).then(setValue)} />;
}

function Range({ text, ...props }: DateRangeSheetProps & { text: string }) {
  const [visible, setVisible] = useState(false);
  const [range, setRange] = useState('请选择');
  return (
    <>
      <DemoButton text={`${text}：${range}`} onPress={() => setVisible(true)} />
      <DateRangeSheet
        {...props}
        title={text}
        visible={visible}
        onClose={() => setVisible(false)}
        onSubmit={(start, end) => setRange(`${start} 至 ${end}`)}
      />
    </>
  );
}

function Wheel({ title, value: start, ...props }: DateWheelProps & { title: string }) {
  const [value, setValue] = useState(start);
  return (
    <Demo title={title}>
      <DateWheel {...props} value={value} onChange={setValue} />
      <Text note>{String(value ?? '未选择')}</Text>
    </Demo>
  );
}
