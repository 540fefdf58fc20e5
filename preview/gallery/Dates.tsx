import { useState } from 'react';
import { DateWheel, type DateWheelProps } from '../../src/components/DateWheel';
import { Text } from '../../src/components/Text';
import { Demo, DemoPage } from './Demo';

export default function Dates() {
  return (
    <DemoPage>
      <Wheel title="DateWheel：日" type="day" value="2026-01-31" />
      <Wheel title="DateWheel：月" type="month" />
      <Wheel title="DateWheel：上午、下午" type="halfDay" />
      <Wheel title="DateWheel：时间" type="time" value="08:30" />
    </DemoPage>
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
