import { useRef, useState } from 'react';
import { useHere } from '~/components/hooks/useHere';
import { useStable } from '~/components/hooks/useStable';
import { navigate } from '~/navigation/navigate';
import type { OrganizationMember } from '~/services/Organization/organization';
import type { UrgeLookup, UrgeRecord } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { unlessExpected } from '~/utils/ApiClient';
import { dial } from '~/utils/dial';
import { refuse, Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { UrgeSheet } from './UrgeSheet';
import { NO_NUMBER, useCalling } from './useCalling';
import { useRowActions } from './useRowActions';

/** Who is called or urged. */
type UrgedPerson = Pick<UrgeRecord, 'userId' | 'userName' | 'userMobile'>;

/** One call or one urge. */
export interface Urging<Row> {
  row: Row;
  /** The urge before this one, if there was one: its person is reached again. */
  earlier?: UrgeRecord;
  person: UrgedPerson;
  flag: { whetherCall: 1 } | { whetherUrge: 1 };
}

/** How the rows of a list are urged. */
export interface UrgeRules<Row> {
  /** By what an earlier urge is found. */
  lookup: (row: Row) => UrgeLookup;
  /** Tells the service of a call or an urge. */
  send: (urging: Urging<Row>) => Promise<unknown>;
  /** Whether an answer tells of an earlier urge: one with a time does, unless given. */
  isEarlier?: (answer: UrgeRecord, row: Row) => boolean;
  /** Whose task the row is. Without this, somebody is chosen where nobody has been urged yet. */
  responsible?: (row: Row, earlier?: UrgeRecord) => UrgedPerson;
  /** A call is confirmed in a dialog of its own. */
  confirmsCall?: boolean;
  /** When the service hears of a call: once the dialler has opened, unless given. */
  tellsOfCall?: 'before' | 'never';
  /** An urge has gone out whatever the service answers; otherwise only if it answers something. */
  trustsAnyAnswer?: boolean;
}

type Target<Row> = Omit<Urging<Row>, 'flag'> & { rules: UrgeRules<Row> };

const mobileOf = ({ phone, userMobile }: Pick<UrgeRecord, 'phone' | 'userMobile'>) => phone || userMobile;

/**
 * Calls or urges whoever is responsible for a row: the one urged before, the one whose task it is, or somebody chosen
 * now. The answer starts it for a row; the sheets are to be drawn.
 */
export function useUrging<Row extends object>(rules: UrgeRules<Row>) {
  const { exceptionStore } = useStores();
  const here = useHere();
  const asked = useRef<Row>(undefined);
  const [target, setTarget] = useState<Target<Row>>();
  const [isOpen, setOpen] = useState(false);
  const run = useRowActions<Row>();
  const [askToCall, callDialog] = useCalling();

  const urge = useStable(async (row: Row) => {
    if (asked.current === row) return;
    asked.current = row;
    try {
      const lookup = rules.lookup(row);
      // Without a key the service could answer with an urge about something else.
      const answer = await here(lookup.outId ? exceptionStore.fetchUrgeDetail(lookup) : null);
      if (asked.current === row) offer(row, answer);
    } catch (error) {
      unlessExpected(error);
    } finally {
      if (asked.current === row) asked.current = undefined;
    }
  });

  function offer(row: Row, answer: UrgeRecord | null) {
    const { isEarlier = ({ gmtCreated }) => Boolean(gmtCreated), responsible } = rules;
    const earlier = answer && isEarlier(answer, row) ? answer : undefined;
    if (earlier || responsible) {
      setTarget({ rules, row, earlier, person: responsible?.(row, earlier) ?? personOf(earlier ?? {}) });
      setOpen(true);
      return;
    }
    const targetsOf = (people: readonly OrganizationMember[]) =>
      people.map((one) => ({ rules, row, person: personOf({ ...one, userName: one.userName || one.orgName }) }));
    navigate('Contacts', {
      call: (people) => {
        const chosen = targetsOf(people);
        if (rules.confirmsCall) confirmCall(chosen[0], people[0]?.orgName);
        else
          run(row, async () => {
            for (const one of chosen) await call(one);
          });
      },
      urged: (people) => run(row, () => Promise.all(targetsOf(people).map(remind))),
    });
  }

  function confirmCall(one: Target<Row>, name = one.person.userName) {
    askToCall({ name, phone: one.person.userMobile, call: () => call(one) });
  }

  // A sheet that is still sliding away can be tapped once more.
  const callFromSheet = () =>
    isOpen &&
    target &&
    run(target.row, async () => {
      if (!rules.confirmsCall && !target.person.userMobile) refuse(NO_NUMBER);
      setOpen(false);
      if (rules.confirmsCall) confirmCall(target);
      else await call(target);
    });
  const urgeFromSheet = () =>
    isOpen &&
    target &&
    run(target.row, async () => {
      setOpen(false);
      await remind(target);
    });

  const sheets = (
    <>
      <UrgeSheet
        visible={isOpen}
        title={target?.person.userName}
        showLeftStatus={target?.earlier?.whetherCall === 1}
        showRightStatus={target?.earlier?.whetherUrge === 1}
        onClose={() => setOpen(false)}
        onLeftClick={callFromSheet}
        onRightClick={urgeFromSheet}
      />
      {callDialog}
    </>
  );
  return [urge, sheets] as const;
}

const personOf = (one: UrgeRecord): UrgedPerson => ({
  userId: one.userId,
  userName: one.userName,
  userMobile: mobileOf(one),
});

async function call<Row>({ rules, ...urging }: Target<Row>) {
  const { tellsOfCall } = rules;
  const tell = () => rules.send({ ...urging, flag: { whetherCall: 1 } });
  const { userMobile } = urging.person;
  if (tellsOfCall === 'before' && userMobile) quietly(tell());
  const hasOpened = await dial(userMobile, NO_NUMBER);
  if (hasOpened && !tellsOfCall) await tell();
}

async function remind<Row>({ rules, ...urging }: Target<Row>) {
  const answer = await rules.send({ ...urging, flag: { whetherUrge: 1 } });
  if (answer || rules.trustsAnyAnswer) Toast.show('催促成功');
}
