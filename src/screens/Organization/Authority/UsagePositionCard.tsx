import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { UsageMember } from '~/services/Organization/authority';
import { UnfoldRow } from './UnfoldRow';
import { UsageMemberRow } from './UsageMemberRow';

interface UsagePositionCardProps extends Omit<FieldRowProps, 'children' | 'inline'> {
  userList: readonly UsageMember[];
}

/** The members of one post; those with whom nothing is wrong stay folded at first. */
export function UsagePositionCard({ userList, ...row }: UsagePositionCardProps) {
  const [isFolded, setFolded] = useState(true);
  const fine = userList.filter(({ isException }) => !isException);
  const wrong = userList.filter(({ isException }) => isException);
  const shown = isFolded ? wrong : [...fine, ...wrong];
  return (
    <FieldRow {...row} inline={false}>
      <View style={styles.members}>
        {shown.map((member, index) => (
          <UsageMemberRow key={member.id} member={member} hasLine={index + 1 < shown.length} />
        ))}
        {isFolded && fine.length > 0 && (
          <UnfoldRow
            text={`${wrong.length ? '剩余' : '全部成员'}${fine.length}人均无异常`}
            onPress={() => setFolded(false)}
          />
        )}
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({ members: { flex: 1 } });
