import type { AuthorityNode } from '~/services/Organization/authority';

type Tree = readonly AuthorityNode[];

const isHeld = ({ status }: AuthorityNode) => status === 1;

/** Gives every function that stands alone at the top a group of its own name. */
export const repairAuthorityTree = (tree: Tree | null | undefined): Tree =>
  (tree ?? []).map((node) => {
    if (node.children?.length) return node;
    const { id, name, background, status, resId, icon, originIcon } = node;
    return { id, name, background, children: [{ status, resId, name, icon, originIcon }] };
  });

/** What a person holds. Sub-groups keep all their functions, so that one sees what is missing. */
export const originalOwnManager = (nodes: Tree, depth: number): Tree =>
  nodes.flatMap((node): Tree => {
    const { children } = node;
    if (children?.length) {
      if (!children.some(isHeld)) return [];
      return [{ ...node, cannotEdit: true, children: originalOwnManager(children, depth + 1) }];
    }
    return isHeld(node) || depth === 2 ? [{ ...node, cannotEdit: isHeld(node) }] : [];
  });

const locked = (node: AuthorityNode): AuthorityNode => (isHeld(node) ? { ...node, cannotEdit: true } : node);

/** What a person may be given: all that isn't held yet. */
export const originalDataManager = (nodes: Tree): Tree =>
  nodes.map((node) => ({ ...locked(node), children: node.children?.map(locked) }));

/** The tree with a tile in the place of the node it was made from. */
export function putTile(tree: Tree, tile: AuthorityNode): Tree {
  const { parentId, grandparentId } = tile;
  const inChildren = (id: string | null | undefined, change: (nodes: Tree) => Tree) => (node: AuthorityNode) =>
    node.id === id ? { ...node, children: change(node.children ?? []) } : node;

  if (grandparentId) {
    const inGroup = inChildren(parentId, (leaves) => leaves.map((leaf) => (leaf.resId === tile.resId ? tile : leaf)));
    return tree.map(inChildren(grandparentId, (groups) => groups.map(inGroup)));
  }
  // A function that stands alone has no id, nor has it neighbours.
  return tree.map(inChildren(parentId, (leaves) => leaves.map((leaf) => (leaf.id === tile.id ? tile : leaf))));
}

const isChosen = (node: AuthorityNode) => isHeld(node) && !node.cannotEdit;

/** What is switched on, each group before what it holds. */
export const recursionSelectAuthority = (nodes: Tree): string[] =>
  nodes.flatMap((node) => {
    const { resId, children } = node;
    const below = children?.length ? recursionSelectAuthority(children) : [];
    return resId && (below.length || (!children?.length && isChosen(node))) ? [resId, ...below] : below;
  });

/** The names of the functions that are switched on. */
export const statisticsSelectAuthorityName = (nodes: Tree): string[] =>
  nodes.flatMap((node) => {
    if (node.children?.length) return statisticsSelectAuthorityName(node.children);
    return isChosen(node) ? [node.name ?? ''] : [];
  });
