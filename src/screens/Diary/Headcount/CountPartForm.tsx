import Building from 'lucide-react-native/icons/building-2';
import Warning from 'lucide-react-native/icons/triangle-alert';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { SectionTitle } from '~/screens/Diary/shared/SectionTitle';
import { dangerColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { CountPlanActualTable } from './CountPlanActualTable';
import type { CountSheet } from './CountSheet';

interface CountPartFormProps {
  sheet: CountSheet;
  projectName?: string;
}

/** Counts people or machines at one part of the site. */
export const CountPartForm = ({ sheet, projectName }: CountPartFormProps) => (
  <FormScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Row style={[styles.card, styles.line]}>
      <Building size={18} color={primaryColor} />
      <Text style={styles.project}>{projectName || '-'}</Text>
    </Row>
    <View style={styles.card}>
      <SectionTitle label="施工部位" />
      <PositionRow sheet={sheet} label="部位" />
      <Row style={styles.line}>
        <Warning size={14} color={dangerColor} />
        <Text style={styles.notice}>{`同一部位下每天仅可提交1次点${sheet.kind.subject}`}</Text>
      </Row>
    </View>
    <CountPlanActualTable sheet={sheet} />
  </FormScrollView>
);

/** Where it was counted. */
export const PositionRow = observer(function PositionRow({ sheet, label }: { sheet: CountSheet; label: string }) {
  return (
    <FieldRow
      required
      hasArrow
      label={label}
      value={sheet.position || undefined}
      onPress={() => navigate('SelectPart', { projectId: sheet.projectId, callBack: (part) => sheet.choosePart(part) })}
    />
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { gap: spaces.s, paddingVertical: spaces.s },
  card: { padding: spaces.edge, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: spaces.s },
  project: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  notice: { flex: 1, fontSize: fontSizes.note, color: dangerColor },
});
