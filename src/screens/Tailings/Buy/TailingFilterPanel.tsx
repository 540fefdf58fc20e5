import { StyleSheet, View } from 'react-native';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { OptionTagSelector } from '~/components/filter/OptionTagSelector';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { ALL_PROJECTS, TailingProjectFilter } from './TailingProjectFilter';

/** As the service knows the orders of the list. */
export const distances = [
  { type: 1, title: '全部' },
  { type: 2, title: '由近到远' },
  { type: 3, title: '由远到近' },
];

interface TailingChoice {
  /** One of `distances`. */
  distance: number;
  projectId: string;
  projectName: string;
}

export const EVERYTHING: TailingChoice = { distance: 1, ...ALL_PROJECTS };

interface TailingFilterPanelProps {
  visible: boolean;
  /** Where on the screen the panel begins. */
  top: number;
  choice: TailingChoice;
  onChange: (choice: TailingChoice) => void;
  onConfirm: (choice: TailingChoice) => void;
}

/** In which order, and of which project, tailings are listed. Only its two buttons close it. */
export function TailingFilterPanel({ visible, top, choice, onChange, onConfirm }: TailingFilterPanelProps) {
  const { projectStore } = useStores();
  const projects = useLoaded(() => projectStore.fetchCompanyProjects());
  return (
    <SlideModal visible={visible} animationType="fade" style={[styles.veil, { paddingTop: top }]}>
      <View style={styles.panel}>
        <OptionTagSelector
          title="距离"
          values={distances.map((one) => ({ ...one, select: one.type === choice.distance }))}
          onChange={({ type }) => onChange({ ...choice, distance: type })}
        />
        <TailingProjectFilter
          selectProject={choice}
          values={projects.data ?? []}
          onChange={(project) => onChange({ ...choice, ...project })}
        />
        {!projects.data && <RetryLine loading={projects.loading} onRetry={projects.reload} />}
        <FilterFooter onReset={() => onConfirm(EVERYTHING)} onConfirm={() => onConfirm(choice)} />
      </View>
    </SlideModal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: { backgroundColor: whiteColor },
});
