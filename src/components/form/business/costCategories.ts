import type { CostCategoryLine, CostSubject } from '~/services/Expense/invoice';
import { getParentTree } from '~/utils/tree';

/** A category that can be chosen, with the way to it from the top. */
interface CostLeaf {
  node: CostSubject;
  path: readonly CostSubject[];
  desc: string;
}

export const namesOf = (path: readonly CostSubject[], separator: string) =>
  path.map(({ name }) => name).join(separator);

/** All categories that can be chosen, below one top category after the other, the higher ones first. */
export function getLeaves(tree: readonly CostSubject[]): CostLeaf[] {
  return tree.flatMap((top) => {
    const leaves: CostLeaf[] = [];
    let level: CostSubject[][] = [[top]];
    while (level.length) {
      const next: CostSubject[][] = [];
      for (const path of level) {
        const node = path[path.length - 1];
        if (node.children?.length) next.push(...node.children.map((child) => [...path, child]));
        else leaves.push({ node, path, desc: namesOf(path, '/') });
      }
      level = next;
    }
    return leaves;
  });
}

/** Stands for a category that is chosen, though the project's tree doesn't have it any more. */
export const unknownCategory = '未知分类';

/** The category's path; for one that the tree lacks, what the line says itself. */
export const getShowName = ({ subjectId, showName, subjectName }: CostCategoryLine, tree: readonly CostSubject[]) =>
  namesOf(getParentTree(subjectId ?? '', tree), ',') || showName || subjectName;
