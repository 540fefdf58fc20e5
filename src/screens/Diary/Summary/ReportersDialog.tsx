import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { DetailDialog } from '~/components/dialogs/DetailDialog';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { CompanyDiaryProject, DiaryReporter } from '~/services/Diary/diarySummary';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export interface ShownReporters {
  project: CompanyDiaryProject;
  /** Those who haven't written, in place of those who have. */
  isMissing: boolean;
}

interface ReportersDialogProps {
  /** Nothing while the dialog is closed. */
  shown?: ShownReporters;
  onClose: () => void;
  onReporter: (project: CompanyDiaryProject, reporter: DiaryReporter) => void;
}

export const namesOf = (people: readonly DiaryReporter[]) => people.map(({ userName }) => userName).join('、');

/** Everybody of a project who has written the day's diary, or who hasn't. */
export function ReportersDialog({ shown, onClose, onReporter }: ReportersDialogProps) {
  const { height } = useScreenSize();
  const { project, isMissing } = shown ?? {};
  const people = (isMissing ? project?.unSubmitPerson : project?.submitPerson) ?? [];
  return (
    <DetailDialog
      visible={Boolean(shown)}
      title={`${isMissing ? '未提交人员' : '已提交人员'} ${people.length}人`}
      onCancel={onClose}
    >
      <ScrollView style={[styles.body, { maxHeight: height / 2 }]}>
        {isMissing ? (
          <Text style={styles.names}>{namesOf(people)}</Text>
        ) : (
          <Row style={styles.grid}>
            {people.map((reporter, index) => (
              <TouchableOpacity
                key={index}
                style={styles.person}
                onPress={() => project && onReporter(project, reporter)}
                accessibilityRole="button"
              >
                <Avatar isAvatar src={reporter.avatar} style={styles.avatar} />
                <Text style={styles.name} numberOfLines={1}>
                  {reporter.userName}
                </Text>
              </TouchableOpacity>
            ))}
          </Row>
        )}
      </ScrollView>
    </DetailDialog>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1, marginBottom: spaces.m, paddingHorizontal: spaces.m },
  names: { fontSize: fontSizes.body, lineHeight: 20, color: '#121212' },
  grid: { flexWrap: 'wrap' },
  person: { width: '25%', paddingVertical: spaces.s, alignItems: 'center', gap: spaces.xs },
  avatar: { width: 36, height: 36, borderRadius: 4 },
  name: { fontSize: fontSizes.note, color: grayTextColor },
});
