import { useState } from 'react';
import { useRunning } from '~/components/hooks/useRunning';
import { UrgeSheet } from '~/screens/Supervision/shared/UrgeSheet';
import type { UrgeLookup, UrgeRecord } from '~/services/exception';
import type { UrgeFlag } from '~/services/safety';
import { useStores } from '~/stores/useStores';
import { dial } from '~/utils/dial';
import { refuse, Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';

interface Urging {
  /** What is late. */
  lookup: UrgeLookup;
  /** Who is late with it. */
  name?: string | null;
  phone?: string | null;
  /** Tells the service; gets the urge before this one, if there was one. */
  send: (flag: UrgeFlag, earlier: UrgeRecord | undefined) => Promise<unknown>;
}

/** Urges the person responsible: the answer looks up earlier urges and opens the sheet, which is to be drawn. */
export function useUrge({ lookup, name, phone, send }: Urging) {
  const { safetyStore } = useStores();
  const [isOpen, setOpen] = useState(false);
  const [earlier, setEarlier] = useState<UrgeRecord>();
  const [, run] = useRunning();

  const urge = () =>
    run(async () => {
      const found = await safetyStore.fetchUrgeDetail(lookup);
      setEarlier(found?.gmtCreated ? found : undefined);
      setOpen(true);
    });
  const call = () =>
    run(async () => {
      if (!phone) refuse('没有预留号码,请找相关负责人');
      setOpen(false);
      // The call counts whether or not the dialler has opened.
      quietly(send({ whetherCall: 1 }, earlier));
      await dial(phone);
    });
  const remind = () =>
    run(async () => {
      setOpen(false);
      if (await send({ whetherUrge: 1 }, earlier)) Toast.show('催促成功');
    });

  const sheet = (
    <UrgeSheet
      visible={isOpen}
      title={name || earlier?.userName}
      showLeftStatus={earlier?.whetherCall === 1}
      showRightStatus={earlier?.whetherUrge === 1}
      onClose={() => setOpen(false)}
      onLeftClick={call}
      onRightClick={remind}
    />
  );
  return [urge, sheet] as const;
}
