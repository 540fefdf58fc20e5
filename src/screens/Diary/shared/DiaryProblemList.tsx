import { StyleSheet, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { navigate } from '~/navigation/navigate';
import type { SiteProblem } from '~/services/Diary/diary';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { DiaryProblemCard } from './DiaryProblemCard';
import { sectionsOf } from './problemSections';

/** The other problems of a diary: those still open, then those put right. */
export const DiaryProblemList = ({ value }: { value?: readonly SiteProblem[] | null }) =>
  sectionsOf(value).map(({ title, list }) => (
    <FieldRow key={title} label={title} labelStyle={styles.title} inline={false} extraStyle={styles.section}>
      <View style={styles.list}>
        {list.map((problem, index) => {
          const { sourceId } = problem;
          return (
            <View key={index} style={index > 0 && styles.next}>
              <DiaryProblemCard
                item={problem}
                index={index}
                onItem={sourceId ? () => navigate('RectifyDetails', { id: sourceId }) : undefined}
              />
            </View>
          );
        })}
      </View>
    </FieldRow>
  ));

const styles = StyleSheet.create({
  section: { paddingHorizontal: spaces.edge },
  title: { fontSize: 16, fontWeight: '500', color: '#121212' },
  list: { width: '100%', backgroundColor: whiteColor },
  next: { borderTopWidth: 1, borderTopColor: dividerColor },
});
