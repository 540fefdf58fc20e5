import { memo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Popover } from '~/components/dialogs/Popover';
import { Text } from '~/components/text/Text';
import type { AuthorityNode } from '~/services/Organization/authority';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { AuthorityTile } from './AuthorityTile';

interface TileActions {
  /** False: the functions are only looked at. */
  canClick?: boolean;
  /** Gets the pressed tile, which tells where in the tree it belongs. */
  onClick: (tile: AuthorityNode) => void;
}

/** A titled group of functions to be switched on and off. */
export const AuthorityGroupBlock = memo(function AuthorityGroupBlock({
  data: { id, name, background, children },
  canClick = true,
  onClick,
}: TileActions & { data: AuthorityNode }) {
  const actions = { canClick, onClick, width: '25%' } as const;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{name}</Text>
      <View style={styles.tiles}>
        {children?.map((child, index) => {
          const tile = { ...child, background, parentId: id };
          const Tile = child.children?.length ? GroupTile : LeafTile;
          return <Tile key={index} tile={tile} {...actions} />;
        })}
      </View>
    </View>
  );
});

interface TileProps extends TileActions {
  tile: AuthorityNode;
  width: number | '25%';
}

function LeafTile({ tile, canClick, onClick, width }: TileProps) {
  const isHeld = tile.status === 1;
  return (
    <AuthorityTile
      node={tile}
      tone={isHeld ? 0 : 2}
      isMarked={isHeld}
      onPress={canClick && !tile.cannotEdit ? () => onClick(tile) : undefined}
      style={{ width }}
    />
  );
}

/** Shows its functions in a popover, also where they are only looked at. */
function GroupTile({ tile: group, width, ...actions }: TileProps) {
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const window = useWindowDimensions();
  const { id, background, originIcon, parentId: grandparentId, children } = group;
  const leaves = children ?? [];
  const heldCount = leaves.filter(({ status }) => status === 1).length;
  const leafWidth = (window.width - 60) / 4;
  return (
    <>
      <AuthorityTile
        ref={anchor}
        isGroup
        node={group}
        tone={heldCount === leaves.length ? 0 : heldCount ? 1 : 2}
        isMarked={heldCount > 0}
        onPress={() => setOpen(true)}
        style={{ width }}
      />
      <Popover visible={isOpen} anchor={anchor} onClose={() => setOpen(false)}>
        <ScrollView bounces={false}>
          <View style={[styles.tiles, { width: leafWidth * Math.min(leaves.length, 4) }]}>
            {leaves.map((leaf, index) => (
              <LeafTile
                key={index}
                tile={{ ...leaf, background, originIcon, parentId: id, grandparentId }}
                width={leafWidth}
                {...actions}
              />
            ))}
          </View>
        </ScrollView>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: spaces.s, paddingTop: spaces.edge, paddingBottom: spaces.xs, backgroundColor: whiteColor },
  title: { marginHorizontal: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
});
