import { ScrollView, StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { DirectoryWorkerDetail } from '~/services/Workforce/roster';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { WorkerInfoCard, WorkerInfoSection } from './WorkerInfoCard';
import { CredentialItem, FootprintItem, HoursSummary, TrainingItem } from './workerItems';

const between = (from?: string | null, to?: string | null) => (from || to ? `${from ?? ''}~${to ?? ''}` : undefined);

/** A registered worker: real name, entry, hours, certificates, earlier projects and trainings. */
export default function WorkerDetail({ route: { params } }: ScreenProps<'WorkerDetail'>) {
  const { workerStore } = useStores();
  const { data, loading, reload } = useLoaded(() => workerStore.getWorkerDetail(params.workerId), params.workerId);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => data && <Cards worker={data} />}
    </LoadState>
  );
}

function Cards({ worker }: { worker: DirectoryWorkerDetail }) {
  const { baseId, teamId } = worker;
  const identity = worker.baseInfo ?? {};
  const entry = worker.approachInfo ?? {};
  const credentials = worker.credentialList ?? [];
  const footprints = worker.footList ?? [];
  const trainings = worker.activityList ?? [];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <WorkerInfoCard
        title="实名制信息"
        picture={identity.idCardPhoto && `data:image/jpg;base64,${identity.idCardPhoto}`}
        rows={[
          ['姓名', identity.name],
          ['性别', identity.genderText],
          ['民族', identity.nation],
          ['出生年月', identity.birthday],
          ['身份证号', identity.idCard],
          ['住址', identity.address],
          ['签发机关', identity.lssuingOffice],
          ['证件有效期', between(identity.effectiveBeginDate, identity.effectiveEndDate)],
        ]}
      />
      <WorkerInfoCard
        title="进场信息"
        picture={entry.headPhoto}
        rows={[
          ['班组名称', entry.teamName],
          ['是否为班组长', entry.isForman === true ? '是' : '否'],
          ['手机号码', entry.phone],
          ['工人类型', entry.workerCategoryText],
          ['当前工种', entry.attributeName],
          ['进场时间', entry.approachTime],
          ['离场时间', entry.departureTime],
          ['劳务分包单位', entry.unitName],
        ]}
      />
      <WorkerInfoSection
        title="考勤记录"
        onMore={baseId ? () => navigate('WorkerAttendanceDetail', { baseId, teamId: teamId ?? undefined }) : undefined}
      >
        <HoursSummary hours={worker.attendanceInfo ?? {}} />
      </WorkerInfoSection>
      {credentials.length > 0 && (
        <WorkerInfoSection
          title="资质信息"
          onMore={() =>
            navigate('SeeMoreWorkerInfoList', {
              data: credentials,
              title: '资质信息',
              isCard: true,
              renderContentItem: (credential) => <CredentialItem credential={credential} />,
            })
          }
        >
          <CredentialItem credential={credentials[0]} />
        </WorkerInfoSection>
      )}
      {footprints.length > 0 && (
        <WorkerInfoSection
          title="务工足迹"
          onMore={() =>
            navigate('SeeMoreWorkerInfoList', {
              data: footprints,
              title: '务工足迹',
              renderContentItem: (footprint) => <FootprintItem footprint={footprint} />,
            })
          }
        >
          {footprints.slice(0, 2).map((footprint, index) => (
            <FootprintItem key={index} footprint={footprint} hasLine={index > 0} />
          ))}
        </WorkerInfoSection>
      )}
      {trainings.length > 0 && (
        <WorkerInfoSection
          title="培训信息"
          onMore={() =>
            navigate('SeeMoreWorkerInfoList', {
              data: trainings,
              title: '培训信息',
              renderContentItem: (training) => <TrainingItem training={training} />,
            })
          }
        >
          {trainings.slice(0, 2).map((training, index) => (
            <TrainingItem key={index} training={training} hasLine={index > 0} />
          ))}
        </WorkerInfoSection>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: spaces.edge, paddingTop: 0 } });
