import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ChipFilterPanel } from '~/components/filter/ChipFilterPanel';
import { mayAskFor } from '~/components/filter/dayRange';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { spaces } from '~/theme/sizes';
import { auditStatuses } from '../shared/PaymentRequestStatusLabel';

const ALL: { applyUserName: string; auditStatus: number | '' } = { applyUserName: '', auditStatus: '' };

interface PaymentRequestFilterPanelProps {
  isOpen: boolean;
  applicants: readonly string[];
  /** What is not narrowed is an empty text. */
  onConfirm: (filter: typeof ALL & { startDate: string; endDate: string }) => void;
  /** Below the choices. */
  children?: ReactNode;
}

/** Lies over the list, and keeps what was chosen while it is closed. */
export function PaymentRequestFilterPanel({ isOpen, applicants, onConfirm, children }: PaymentRequestFilterPanelProps) {
  const days = useRef<DateRangeFieldRef>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isOpen) Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }).start();
    else opacity.setValue(0);
  }, [isOpen, opacity]);
  if (!useHasBeen(isOpen)) return null;

  const confirm = (chosen: typeof ALL) => {
    const [startDate = '', endDate = ''] = [days.current?.getStartDate(), days.current?.getEndDate()];
    if (mayAskFor(startDate, endDate)) onConfirm({ ...chosen, startDate, endDate });
  };
  const reset = () => {
    days.current?.clearDate();
    onConfirm({ ...ALL, startDate: '', endDate: '' });
  };

  return (
    <Animated.View style={[styles.layer, { opacity }, !isOpen && styles.closed]}>
      <ChipFilterPanel
        resetWaits
        groups={[
          { key: 'applyUserName', title: '申请人', options: applicants.map((name) => ({ label: name, value: name })) },
          { key: 'auditStatus', title: '状态', options: auditStatuses },
        ]}
        value={ALL}
        empty={ALL}
        onConfirm={confirm}
        onReset={reset}
        style={styles.panel}
      >
        {() => (
          <>
            <DateRangeField ref={days} title="日期" type="day" style={styles.days} />
            {children}
          </>
        )}
      </ChipFilterPanel>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)' },
  closed: { display: 'none' },
  panel: { flexGrow: 0 },
  days: { paddingHorizontal: spaces.xs },
});
