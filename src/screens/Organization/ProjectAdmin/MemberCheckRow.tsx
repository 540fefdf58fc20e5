import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import ticked from '~/assets/ic_problem_select.png';
import unticked from '~/assets/ic_problem_unselect.png';
import type { ProjectMember } from '~/services/Organization/projectAdmin';
import { MemberRow } from './MemberRow';

interface MemberCheckRowProps {
  item: ProjectMember & { isSelect?: boolean };
  onSelect: () => void;
}

/** A member who can be chosen. */
export const MemberCheckRow = ({ item, onSelect }: MemberCheckRowProps) => (
  <TouchableOpacity
    onPress={onSelect}
    accessibilityRole="radio"
    accessibilityState={{ checked: Boolean(item.isSelect) }}
    accessibilityLabel={item.orgName ?? undefined}
  >
    <MemberRow item={item}>
      <Image source={item.isSelect ? ticked : unticked} style={styles.check} />
    </MemberRow>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ check: { width: 18, height: 18 } });
