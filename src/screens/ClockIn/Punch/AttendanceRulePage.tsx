import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { AttendancePlace, RuleItem } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { hasCoordinates } from './coordinates';
import { NAV_MAP_PURPOSE_CAT } from './mapPurposes';
import { PlacePill } from './PlacePill';
import { RuleSectionCard } from './RuleSectionCard';
import { useFrameBack } from './useFrameBack';

const openMap = ({ longitude, latitude, addressName }: AttendancePlace) =>
  navigate('MapAttendancePage', {
    companyCoords: { longitude, latitude, addressName },
    purpose: NAV_MAP_PURPOSE_CAT,
    title: '地图位置',
  });

/** When and where the company has its staff clock in. */
export function AttendanceRulePage() {
  const { attendanceStore } = useStores();
  const back = useFrameBack();
  const rule = useLoaded(() => attendanceStore.fetchAttendanceRule());
  const sections = rule.data?.ruleDescriptionList ?? [];

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.clear}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        leftButton={HeaderButtons.getLeftBackButtonWithText(back)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>考勤规则</Text>
        {!rule.isLoaded && <RetryLine loading={rule.loading} onRetry={rule.reload} />}
        {rule.isLoaded && !sections.length && <NoContentView />}
        {sections.map(({ title, descriptionList }, i) => (
          <RuleSectionCard key={`${i}-${title}`} title={title}>
            {descriptionList?.map((item, position) => (
              <Rule key={position} {...item} />
            ))}
          </RuleSectionCard>
        ))}
      </ScrollView>
    </View>
  );
}

function Rule({ title, contentList, attendanceLocationList }: RuleItem) {
  return (
    <>
      {title ? <Text style={styles.subheading}>{title}</Text> : <View style={styles.gap} />}
      {contentList?.length
        ? contentList.map((line, i) => (
            <Text key={i} style={styles.line}>
              {line}
            </Text>
          ))
        : attendanceLocationList?.map((place, i) => (
            <PlacePill
              key={i}
              name={place.addressName}
              onPress={hasCoordinates(place) ? () => openMap(place) : undefined}
            />
          ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  clear: { backgroundColor: 'transparent' },
  content: { flexGrow: 1, gap: 10, paddingBottom: spaces.l },
  title: { marginHorizontal: spaces.m, marginBottom: spaces.xs, fontSize: 24, fontWeight: 'bold' },
  subheading: { fontSize: fontSizes.body, fontWeight: 'bold' },
  gap: { height: 2 },
  line: { fontSize: fontSizes.body, lineHeight: 22 },
});
