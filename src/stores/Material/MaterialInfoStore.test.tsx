import { openAbove } from '~/test/flows';
import { getRootStore, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';

const COUNT = 'apply/material/count/v1';

async function openCart() {
  await openAbove('UpdatePage');
  const cart = getRootStore().materialInfo;
  const ask = (applyCount: string) => cart.getMaterialCount({ supplierMaterial: 'm1', projectId: 'p1', applyCount });
  return { cart, ask };
}

test('a typed quantity is asked about once, and an emptied one not at all', async () => {
  const { cart, ask } = await openCart();
  const sent = watchRequests({ [COUNT]: { isRed: true } });
  await Promise.all([ask('1'), ask('12')]);
  expect(cart.materialCountMap).toEqual({ m1: { isRed: true } });
  await ask('');
  expect(cart.materialCountMap).toEqual({});
  expect(sent(COUNT)).toMatchObject([{ applyCount: '12' }]);
});

test('the late answer about an earlier quantity is dropped', async () => {
  const { cart, ask } = await openCart();
  const answers = { [COUNT]: { isRed: false } };
  watchRequests(answers);
  const unheld = globalThis.fetch;
  const release = holdAnswers(COUNT);
  const asked = jest.spyOn(globalThis, 'fetch');
  const earlier = ask('900');
  await waitFor(() => expect(asked.mock.calls.join()).toContain(COUNT));
  globalThis.fetch = unheld;
  await ask('9');
  answers[COUNT] = { isRed: true };
  release();
  await earlier;
  expect(cart.materialCountMap).toEqual({ m1: { isRed: false } });
});
