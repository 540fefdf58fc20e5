/*
 * Lays four tips over the plan table one after another, each with a copy of the cell it explains.
 * On mounting it reads a stored flag and, unless that is false, measures the head of the first
 * node; the places of all copies follow from that one rectangle and the shared column widths. The
 * button counts the step up, and at the last tip stores the flag as false.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dayText } from '~/screens/Schedule/shared/days';
import { GuideTipOverlay } from '~/screens/Schedule/shared/GuideTipOverlay';
import type { PlanRow } from '~/screens/Schedule/shared/planRows';
import { columnWidths } from '~/screens/Schedule/shared/RowTable';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { getItem, IS_FIRST_ENTER_SCHEDULE_MANAGE, setItem } from '~/utils/storage';

interface TableTourProps {
  /** The head of the first node; its first row lies right below. */
  head: RefObject<View | null>;
  /**
   * Missing while the plan has no node or its first node no row; then nothing is shown.
   */
  row?: PlanRow;
}

const ROW_HEIGHT = 50;

/** Shows who edits a plan for the first time what can be tapped. */
export function TableTour({ head, row }: TableTourProps) {
  // Stays undefined until the head is measured, and for good if the tour was seen before.
  const [place, setPlace] = useState<{ x: number; y: number; width: number; height: number }>();
  const [step, setStep] = useState(0);

  // Reading the flag and measuring both answer later, so isGone is checked after each: the table
  // may have been left in between.
  useEffect(() => {
    let isGone = false;
    getItem(IS_FIRST_ENTER_SCHEDULE_MANAGE).then((isFirst) => {
      // Only a stored false ends the tour. A flag that was never written counts as the first time.
      if (isFirst === false || isGone) return;
      head.current?.measureInWindow((x, y, width, height) => {
        if (!isGone) setPlace({ x, y, width, height });
      });
    });
    return () => {
      isGone = true;
    };
  }, [head]);

  if (!place || !row) return null;
  const { number, days, duration } = columnWidths;
  // The first row starts where the head ends.
  const rowY = place.y + place.height;
  // Counted from the right edge, as the name column before it has no fixed width. With a head at x
  // 0 of width 400, days of 100 and a duration of 60, this gives 400 - 60 - 100 = 240.
  const daysX = place.x + place.width - duration - days;
  const span = [row.startDate, row.finishDate].map((date) => dayText(date, 'YY/M/D')).join('-');
  const steps: { x: number; y: number; target: ReactNode; tip: string; style?: object }[] = [
    {
      x: place.x,
      y: rowY,
      target: <Copy width={number} text="1" />,
      tip: '点击序号可在此行下方添加行，或删除此行',
    },
    {
      x: place.x,
      // Below the node's number.
      y: place.y + place.height / 2 - 4,
      target: (
        <View style={styles.icon}>
          <Ellipsis size={20} color={normalColor} />
        </View>
      ),
      tip: '点击按钮可添加节点，或者删除此节点',
    },
    { x: place.x + number, y: rowY, target: <Copy width={140} text={row.name} />, tip: '点击可修改名称' },
    {
      x: daysX - 26,
      y: rowY,
      target: <Copy width={130} text={span} />,
      tip: '点击可修改工期起止时间',
      style: { marginLeft: -60 },
    },
  ];
  // After the last tip step is 4 while the list ends at 3. The index is held at 3, so there is
  // still a tip to take apart while isVisible turns false.
  const { x, y, target, tip, style } = steps[Math.min(step, steps.length - 1)];
  const isLast = step === steps.length - 1;
  return (
    <GuideTipOverlay
      isVisible={step < steps.length}
      absoluteX={x}
      absoluteY={y}
      targetComponents={() => target}
      tipsText={tip}
      buttonText={isLast ? '我知道了' : '下一步'}
      buttonCallBack={() => {
        setStep(step + 1);
        // Written at the last tip only, so a tour that is broken off starts from the first tip at
        // the next visit.
        if (isLast) setItem(IS_FIRST_ENTER_SCHEDULE_MANAGE, false);
      }}
      triangleStyle={isLast && styles.right}
      tipsAndButtonContainerStyle={style}
    />
  );
}

/**
 * Imitates a cell by width and text; the frame marks what can be tapped.
 */
const Copy = ({ width, text }: { width: number; text: string }) => (
  <View style={[styles.copy, { width }]}>
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  copy: {
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: primaryColor,
    backgroundColor: whiteColor,
  },
  text: { fontSize: 16 },
  icon: {
    width: 26,
    height: 26,
    marginLeft: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: whiteColor,
  },
  right: { marginLeft: 100 },
});
