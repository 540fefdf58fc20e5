import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { FormatDate } from '~/components/text/FormatDate';
import { Text } from '~/components/text/Text';
import type { DiaryHeadInfo } from '~/services/Diary/diary';
import { dangerColor, noteColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { DiaryCalendarPicker } from './DiaryCalendarPicker';
import { type DayWeather, WeatherPicker } from './WeatherPicker';

interface DiaryHeadFieldProps extends FieldComponentProps<DiaryHeadInfo | null> {
  /** Stands there while neither weather nor temperatures are known. */
  placeholder?: string;
  projectId?: string | null;
  /** Only to be read. */
  preview?: boolean;
}

const isKnown = (figure: unknown) => figure !== undefined && figure !== null && figure !== '';

/** What was chosen takes the place of what was there; an empty choice doesn't. */
const withWeather = (head: DiaryHeadInfo, { weather, startTemperature, endTemperature }: DayWeather) => ({
  ...head,
  weather: weather || head.weather,
  lowTemperature: startTemperature || head.lowTemperature,
  highTemperature: endTemperature || head.highTemperature,
});

/** The head of a diary: which project, which day, what weather. */
export default function DiaryHeadField({ value, onChange, placeholder, projectId, preview }: DiaryHeadFieldProps) {
  const [open, setOpen] = useState<'date' | 'weather'>();
  const head = value ?? {};
  const { projectName, date, weather, lowTemperature, highTemperature } = head;
  const close = () => setOpen(undefined);
  const change = (changed: DiaryHeadInfo) => {
    close();
    onChange?.(changed);
  };
  return (
    <>
      <Cell label="项目名称">
        <Text numberOfLines={1} ellipsizeMode="head" style={styles.value}>
          {projectName}
        </Text>
      </Cell>
      <Row>
        <Cell label="日期" isHalf onPress={preview ? undefined : () => setOpen('date')}>
          <FormatDate value={date} format="YYYY/MM/DD" style={styles.value} />
        </Cell>
        <Cell label="天气" isHalf isLast onPress={preview ? undefined : () => setOpen('weather')}>
          {weather || isKnown(lowTemperature) ? (
            <Text style={styles.value}>
              {[weather, `${lowTemperature || 0}～${highTemperature || 0}°C`].filter(Boolean).join('\n')}
            </Text>
          ) : (
            <Text style={[styles.value, styles.placeholder]}>{placeholder}</Text>
          )}
        </Cell>
      </Row>
      {!preview && (
        <>
          <DiaryCalendarPicker
            visible={open === 'date'}
            cardHeight={420}
            projectId={projectId ?? undefined}
            calendarType={1}
            current={dayjs(date || undefined).format('YYYY-MM-DD')}
            onConfirm={(day) => change({ ...head, date: day })}
            onCancel={close}
          />
          <SheetPopWindow isVisible={open === 'weather'} dismissCallBack={close}>
            <WeatherPicker
              title="天气"
              defaultWeather={weather}
              startTemperature={lowTemperature}
              endTemperature={highTemperature}
              onSure={(chosen) => change(withWeather(head, chosen))}
              onClose={close}
            />
          </SheetPopWindow>
        </>
      )}
    </>
  );
}

interface CellProps {
  label: string;
  isHalf?: boolean;
  isLast?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

const Cell = ({ label, isHalf, isLast, onPress, children }: CellProps) => (
  <TouchableOpacity
    style={[styles.cell, isHalf && styles.half, isHalf && !isLast && styles.ruled]}
    disabled={!onPress}
    onPress={onPress}
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={onPress && label}
  >
    <Text numberOfLines={1} style={styles.label}>
      {label}
      {onPress && <Text style={styles.star}> *</Text>}
    </Text>
    {children}
    {onPress && <ChevronDown size={16} color={noteColor} />}
  </TouchableOpacity>
);

const line = '#666';

const styles = StyleSheet.create({
  cell: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    padding: spaces.s,
    borderBottomWidth: 1,
    borderBottomColor: line,
  },
  half: { flex: 1, gap: spaces.xs },
  // A date is longer than the weather, and small phones have no room to spare.
  ruled: { flex: 1.15, borderRightWidth: 1, borderRightColor: line },
  label: { flexShrink: 0, fontSize: fontSizes.body, color: noteColor },
  star: { color: dangerColor },
  value: { flex: 1, fontSize: fontSizes.body, lineHeight: 20 },
  placeholder: { color: placeholderTextColor },
});
