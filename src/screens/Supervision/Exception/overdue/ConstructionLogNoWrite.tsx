import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ExceptionFrame } from '~/screens/Supervision/shared/ExceptionFrame';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import type { DayWithoutDiary, LateDiarist } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { linkColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { constructionLogNoWrite } from '../urgeKinds';
import { useExceptionUrge } from '../useExceptionUrge';

/** Day by day, who hasn't written the construction diary. */
export default function ConstructionLogNoWrite({ route: { params } }: ScreenProps<'ConstructionLogNoWrite'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  const place = useCurrentPlace();
  const load = useLoaded(() => exceptionStore.fetchConstructionLogNoWrite({ projectId }), projectId ?? place);
  const [urge, sheets] = useExceptionUrge(constructionLogNoWrite, params);
  return (
    <>
      <ExceptionFrame topText="相关人员未填写当天的施工日志" load={load}>
        {() => (
          <>
            {load.data?.length ? null : <NoContentView textTips="暂无数据" />}
            {load.data?.map((day, index) => (
              <Day key={day.date ?? index} day={day} isFirst={!index} onUrge={urge} />
            ))}
            <Spacer height={44} />
          </>
        )}
      </ExceptionFrame>
      {sheets}
    </>
  );
}

interface DayProps {
  day: DayWithoutDiary;
  isFirst: boolean;
  onUrge: (person: LateDiarist) => unknown;
}

function Day({ day: { date, unsubmitUserList }, isFirst, onUrge }: DayProps) {
  const people = unsubmitUserList ?? [];
  return (
    <>
      {!isFirst && <SectionGap style={styles.band} />}
      <Text style={styles.date} accessibilityRole="header">{`${date ?? '-'} 未填写(${people.length})`}</Text>
      <View style={styles.names}>
        {people.map((person, index) => (
          <Fragment key={person.id}>
            <Text style={styles.name} onPress={() => onUrge(person)} accessibilityRole="link">
              {person.userName ?? '--'}
            </Text>
            <Text style={styles.mark}>{index < people.length - 1 ? '、' : '。'}</Text>
          </Fragment>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { height: 10, backgroundColor: '#E9EBED' },
  date: { padding: spaces.edge, paddingBottom: 0, fontSize: fontSizes.body, fontWeight: 'bold' },
  names: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: spaces.edge, paddingBottom: spaces.s },
  name: { fontSize: fontSizes.title, lineHeight: 44, color: linkColor },
  mark: { fontSize: fontSizes.title, lineHeight: 44 },
});
