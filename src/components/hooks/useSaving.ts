import { useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { closeScreen, isFirstScreen, isModuleClosing, isOpen, workIn } from '~/navigation/navigate';
import { Cancelled, confirm, refuse, Toast } from '~/utils/feedback';
import { usePresence } from './useHere';
import { useInFront } from './useInFront';

interface Saving<Answer> {
  /** What keeps the record from being saved, in words for the person. */
  check?: () => string | undefined | Promise<string | undefined>;
  /** Asked before anything is sent. */
  question?: string;
  /** The words of its buttons. */
  labels?: { cancel: string; confirm: string };
  /** It can't be undone. */
  isDanger?: boolean;
  send: () => Promise<Answer>;
  /** Where an answer without an id, or without any content, means that nothing was saved. */
  needsAnswer?: boolean;
  /** Said once it is saved. Without it only somebody who has left meanwhile is told. */
  done?: string;
  /** Tells the lists behind, also when the person has left meanwhile. */
  onSaved?: (answer: Answer) => unknown;
  /** Where to go from here, unless the person has left; it waits until they are back from what lies above. Without it the screen closes. */
  next?: (answer: Answer) => unknown;
}

export const submitLabels = { cancel: '再想想', confirm: '提交' };

/** Saves what a screen holds: checks it, asks, sends it, tells how that ended, and leads on. */
export function useSaving() {
  const { key } = useRoute();
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const isInFront = useInFront();
  const presence = usePresence();

  return async function save<Answer>(saving: Saving<Answer>) {
    const isBack = presence.begin();
    const fault = await saving.check?.();
    if (!(await isBack())) throw new Cancelled();
    if (fault) refuse(fault);
    if (saving.question) await confirm(saving.question, undefined, { ...saving.labels, isDanger: saving.isDanger });
    if (!isOpen(key)) throw new Cancelled();
    // A draft box is gone by the time of the answer when the person has left.
    const works = workIn(key);
    const settle = (isSaved: boolean) => {
      for (const work of works) work.settle(isSaved);
    };
    const answer = await saving.send();
    if (saving.needsAnswer && !answer) refuse('提交失败，请稍后再试');
    settle(true);
    if (saving.done || !isOpen(key)) Toast.show(saving.done ?? '提交成功');
    saving.onSaved?.(answer);

    // The module itself draws the message: it has to be read before the host closes the module.
    if (saving.done && !saving.next && isFirstScreen(navigation)) await pause(500);
    if (saving.next) {
      if (!(await isBack())) return;
      settle(true);
      saving.next(answer);
    } else if (!isModuleClosing()) closeScreen(key);
    // The button rests until the screen has gone, for which the host may need a moment.
    if (!isOpen(key)) await presence.gone();
    else if (isModuleClosing()) await Promise.race([presence.gone(), pause(2000)]);
    else if (isInFront()) settle(false);
  };
}

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(() => resolve(), milliseconds));
