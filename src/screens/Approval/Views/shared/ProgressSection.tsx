import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApprovalProgress } from '~/screens/Approval/shared/ApprovalProgress';
import { spaces } from '~/theme/sizes';
import { ApprovalSectionHeader } from './ApprovalSectionHeader';

interface ProgressSectionProps extends Pick<ComponentProps<typeof ApprovalProgress>, 'flowItems'> {
  /** Opens the approval itself. */
  onOpen?: () => void;
}

/** How far a record's approval has come, at the foot of the record. */
export const ProgressSection = ({ flowItems, onOpen }: ProgressSectionProps) => (
  <View>
    <ApprovalSectionHeader title="审批进度" onPress={onOpen} />
    <View style={styles.progress}>
      <ApprovalProgress flowItems={flowItems} />
    </View>
  </View>
);

const styles = StyleSheet.create({ progress: { padding: spaces.edge } });
