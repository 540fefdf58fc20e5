import Calendar from 'lucide-react-native/icons/calendar';
import { useState } from 'react';
import { grayColor } from '~/theme/colors';
import { Cell, CellLine, type CellProps, CellText } from './Cell';
import { TimeRangeSheet } from './TimeRangeSheet';

interface InvoiceDateCellProps extends CellProps {
  value?: string;
  onChange: (date: string) => void;
}

export function InvoiceDateCell({ title, edit, value, onChange }: InvoiceDateCellProps) {
  const [isOpen, setOpen] = useState(false);
  const [openings, setOpenings] = useState(0);
  const open = () => {
    setOpenings(openings + 1);
    setOpen(true);
  };
  return (
    <Cell title={title}>
      <CellLine onPress={edit ? open : undefined}>
        <CellText value={value} placeholder={edit ? '请选择日期' : '-'} />
        {edit && <Calendar size={16} color={grayColor} />}
      </CellLine>
      <TimeRangeSheet
        key={openings}
        value={value}
        visible={isOpen}
        title="请选择开票日期"
        type="day"
        isRange={false}
        onClose={() => setOpen(false)}
        onConfirm={(date) => {
          setOpen(false);
          onChange(date);
        }}
      />
    </Cell>
  );
}
