import type { InquiryCategoryNode } from '~/services/Inquiry/categoryInquiry';

type Tree = readonly InquiryCategoryNode[];

/** Opens or closes a group as it is drawn, with its chain of `parentItem`; everything beside the way to it closes. */
export const toggled = (tree: Tree, node: InquiryCategoryNode) => flipped(tree, pathOf(node));

const pathOf = ({ id, parentItem }: InquiryCategoryNode): string[] => [...(parentItem ? pathOf(parentItem) : []), id];

const flipped = (tree: Tree, [id, ...below]: readonly string[]): Tree =>
  tree.map((node) =>
    node.id === id
      ? { ...node, isOpen: below.length > 0 || !node.isOpen, child: flipped(node.child ?? [], below) }
      : { ...node, isOpen: false },
  );

/** The nodes whose title holds the text, whole, and the branches that lead to them. */
export const matching = (tree: Tree, text: string): Tree =>
  tree.flatMap((node) => {
    if ((node.title ?? '').includes(text)) return node;
    const child = matching(node.child ?? [], text);
    return child.length ? { ...node, child } : [];
  });
