import type { AuthorityNode } from '~/services/Organization/authority';
import {
  originalDataManager,
  originalOwnManager,
  putTile,
  recursionSelectAuthority,
  repairAuthorityTree,
  statisticsSelectAuthorityName,
} from './authorityTree';

const leaf = (resId: string, status?: number): AuthorityNode => ({ id: `id-${resId}`, resId, name: resId, status });

const tree = repairAuthorityTree([
  {
    id: 'site',
    name: 'site',
    children: [
      leaf('diary', 1),
      leaf('safety'),
      { id: 'wages', resId: 'wages', name: 'wages', status: 1, children: [leaf('apply', 1), leaf('pay', 0)] },
    ],
  },
  { id: 'money', name: 'money', children: [leaf('contract')] },
  leaf('approval'),
]);

/** Names with "!" where a node is locked. */
const outline = (nodes: readonly AuthorityNode[]): unknown[] =>
  nodes.map(({ name, cannotEdit, children }) => {
    const text = `${name}${cannotEdit ? '!' : ''}`;
    return children ? [text, ...outline(children)] : text;
  });

test('what a person holds: whole sub-groups, and nothing of groups in which nothing is held', () => {
  expect(outline(originalOwnManager(tree, 0))).toEqual([['site!', 'diary!', ['wages!', 'apply!', 'pay']]]);
});

test('what a person is given is saved with its groups, what is held is not', () => {
  let open = tree.map((node) => ({ ...node, children: originalDataManager(node.children ?? []) })) as typeof tree;
  expect(outline(open)[0]).toEqual(['site', 'diary!', 'safety', ['wages!', 'apply!', 'pay']]);
  expect(recursionSelectAuthority(open)).toEqual([]);

  const before = open;
  open = putTile(open, { ...leaf('safety', 1), parentId: 'site' });
  open = putTile(open, { ...leaf('pay', 1), parentId: 'wages', grandparentId: 'site' });
  // It has neither id nor neighbours, and its group is no function.
  open = putTile(open, { resId: 'approval', name: 'approval', status: 1, parentId: 'id-approval' });
  expect(recursionSelectAuthority(open)).toEqual(['safety', 'wages', 'pay', 'approval']);
  expect(statisticsSelectAuthorityName(open)).toEqual(['safety', 'pay', 'approval']);
  // A group that didn't change isn't drawn again.
  expect(open.map((node, index) => node === before[index])).toEqual([false, true, false]);
});
