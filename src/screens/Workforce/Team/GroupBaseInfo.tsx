import IdCard from 'lucide-react-native/icons/id-card';
import Phone from 'lucide-react-native/icons/phone';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { IconInfoRow } from '~/screens/Workforce/shared/IconInfoRow';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { useStores } from '~/stores/useStores';
import { successColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { WorkHistoryList } from './WorkHistoryList';

const verified = [{ value: 1, label: '已实名认证', color: successColor }];

/** A member's real name and where he has worked. */
export default function GroupBaseInfo({ route: { params } }: ScreenProps<'GroupBaseInfo'>) {
  const { team } = useStores();
  const { workerId, teamId } = params;
  const { data, loading, reload } = useLoaded(() => team.getTeamBaseDetail({ workerId, teamId }), [workerId, teamId]);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() =>
        data && (
          <ScrollView contentContainerStyle={styles.page}>
            <Row style={styles.card}>
              <View style={styles.who}>
                <Text style={styles.name}>{data.name || '-'}</Text>
                <Row style={styles.badges}>
                  <FormatStatus isBadge types={verified} type={1} style={styles.verified} />
                  {typeof data.workerType === 'number' && (
                    <FormatStatus isBadge types="workerTypes" type={data.workerType}>
                      {data.workerTypeText}
                    </FormatStatus>
                  )}
                </Row>
              </View>
              <Avatar isAvatar src={data.headPhoto} style={styles.photo} />
            </Row>
            <ListSection title="实名信息">
              <IconInfoRow title="身份证号" icon={IdCard} content={data.idCard} />
              <IconInfoRow title="手机号" icon={Phone} content={data.phone} noBorder />
            </ListSection>
            <WorkHistoryList list={data.footList} />
          </ScrollView>
        )
      }
    </LoadState>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: spaces.l },
  card: {
    alignItems: 'center',
    margin: spaces.edge,
    marginBottom: 0,
    padding: spaces.m,
    borderRadius: 6,
    backgroundColor: whiteColor,
    shadowColor: '#000',
    shadowOpacity: 0.06,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 1,
  },
  who: { flex: 1, marginRight: spaces.edge },
  name: { fontSize: 27, lineHeight: 36, fontWeight: 'bold' },
  badges: { marginTop: spaces.s, flexWrap: 'wrap' },
  verified: { marginRight: spaces.s },
  photo: { width: 74, height: 74 },
});
