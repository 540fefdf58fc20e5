import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BorderedFrame } from '~/components/layout/Frames';
import { ImageStrip } from '~/components/media/ImageStrip';
import { ImageUploader } from '~/components/media/ImageUploader';
import { Text } from '~/components/text/Text';
import DiaryHeadField from '~/screens/Diary/shared/DiaryHeadField';
import { DiaryProblemList } from '~/screens/Diary/shared/DiaryProblemList';
import { EvaluationTag } from '~/screens/Diary/shared/EvaluationTag';
import { SectionTitle } from '~/screens/Diary/shared/SectionTitle';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { DiaryEntry } from '~/services/Diary/diary';
import { fontSizes, spaces } from '~/theme/sizes';
import { MachineryProblemsTable, WorkerProblemsTable } from './PlanActualField';

/** One recorder's diary as it is read: a framed sheet. */
export function DiaryPaper({ diary }: { diary: DiaryEntry }) {
  const { id, projectId, date, position, content, photos, toSolveProblems, constructionEvaluation, accessories } =
    diary;
  const rows = { detail: true, id, projectId, date };
  return (
    <BorderedFrame style={styles.paper}>
      <DiaryHeadField preview value={diary} projectId={projectId} placeholder="请输入温度" />
      <Block title="施工内容">
        <Text style={styles.position}>#{position}</Text>
        {content ? <Text style={styles.text}>{content}</Text> : null}
        <ImageStrip imageUrls={addressesOf(photos)} bothSidesSpace={4 * spaces.edge} />
      </Block>
      <View style={styles.line} />
      <SectionTitle label="现场问题" noLeftLine={false} style={styles.section} />
      <WorkerProblemsTable {...rows} label="现场人员" value={diary.workerProblem?.problemList} />
      <MachineryProblemsTable {...rows} label="现场机械" value={diary.machineryProblem?.problemList} />
      <DiaryProblemList value={diary.otherProblem?.problemList} />
      {toSolveProblems ? (
        <Block title="尚待解决的问题">
          <Text style={styles.text}>{toSolveProblems}</Text>
        </Block>
      ) : null}
      {constructionEvaluation ? (
        <Block title="施工评价">
          <EvaluationTag status={constructionEvaluation} />
        </Block>
      ) : null}
      {accessories?.length ? (
        <ImageUploader preview label="附件" labelStyle={styles.title} value={accessories} />
      ) : null}
    </BorderedFrame>
  );
}

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  paper: { minHeight: 580 },
  block: { padding: spaces.edge, gap: spaces.s },
  title: { fontSize: 18, fontWeight: 'bold', color: '#121212' },
  position: { fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  line: { height: 1, backgroundColor: '#666666' },
  section: { padding: spaces.edge },
});
