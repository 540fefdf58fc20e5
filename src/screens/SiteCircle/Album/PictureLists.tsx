import ChartIcon from 'lucide-react-native/icons/chart-column';
import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { BarChartView } from '~/components/media/BarChartView';
import { Text } from '~/components/text/Text';
import { isIOS } from '~/native/platform';
import { push } from '~/navigation/navigate';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import {
  type AlbumFilters,
  getResourceStatistical,
  getResourceStatisticalTimeWindow,
  type UserPhotoHours,
} from '~/services/SiteCircle/album';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { PhotoPersonRow } from './PhotoPersonRow';

interface PictureListProps {
  filters: AlbumFilters;
  /** Whether its tab is the one that is shown. */
  isActive: boolean;
}

/** The figures of these filters, loaded again whenever the person comes back to them. */
function useFigures<T>(load: (filters: AlbumFilters) => Promise<T>, { filters, isActive }: PictureListProps) {
  const loaded = useLoaded(() => load(filters), filters);
  const { reload } = loaded;
  const wasActive = useRef(isActive);
  useEffect(() => {
    if (isActive && !wasActive.current) reload();
    wasActive.current = isActive;
  }, [isActive, reload]);
  useShownAgain(reload);
  return loaded;
}

export function PictureTotalList(props: PictureListProps) {
  const load = useFigures(getResourceStatistical, props);
  const { projectId, gmtCreate } = props.filters;
  return (
    <RefreshList
      load={load}
      data={load.data?.users}
      renderHeader={<SectionGap />}
      renderRow={({ item }) => (
        <TouchableOpacity
          // Without it the photos of all would open under this name.
          disabled={!item.userId}
          onPress={() =>
            push('PersonalAlbumsIndex', { props: { ...item, projectId, gmtCreate: gmtCreate as string | undefined } })
          }
          accessibilityRole="button"
        >
          <PhotoPersonRow {...item}>
            <DinText isBold style={styles.count}>
              {item.count ?? 0}
            </DinText>
            <Chevron />
          </PhotoPersonRow>
        </TouchableOpacity>
      )}
    />
  );
}

export function PictureHourlyList(props: PictureListProps) {
  const load = useFigures(getResourceStatisticalTimeWindow, props);
  return (
    <RefreshList
      load={load}
      data={load.data?.users}
      renderHeader={<SectionGap />}
      renderRow={({ item }) => (
        <View style={styles.block}>
          <PhotoPersonRow {...item}>
            <Text style={styles.note}>{`拍照总张数：${item.count ?? 0}张`}</Text>
          </PhotoPersonRow>
          {item.count && item.timeCounts?.length ? (
            <>
              <Row style={styles.heading}>
                <ChartIcon size={16} color={primaryColor} />
                <Text style={styles.note}>每小时拍照张数</Text>
              </Row>
              <BarChartView {...chartOf(item.timeCounts)} />
            </>
          ) : null}
          <SectionGap />
        </View>
      )}
    />
  );
}

/** Android's chart leaves out the hours without a photo. */
function chartOf(hours: NonNullable<UserPhotoHours['timeCounts']>) {
  const data = hours.map(({ time, count }) => ({
    time: String(formatDate(time, 'HH') ?? ''),
    value: count ?? 0,
    color: '#3A79EF',
  }));
  return isIOS() ? { paragram: { data } } : { data: data.filter(({ value }) => value > 0) };
}

const styles = StyleSheet.create({
  count: { fontSize: 22, color: normalColor },
  block: { backgroundColor: whiteColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  heading: { alignItems: 'center', gap: spaces.xs, paddingHorizontal: spaces.edge, paddingVertical: spaces.s },
});
