import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { closeScreen, dropScreen } from '~/navigation/navigate';
import { confirm, refuse, Toast } from '~/utils/feedback';
import { useInFront } from './useInFront';

interface Saving<Answer> {
  /** What keeps the record from being saved, in words for the person. */
  check?: () => string | undefined | Promise<string | undefined>;
  /** Asked before anything is sent. */
  question?: string;
  /** It can't be undone. */
  isDanger?: boolean;
  send: () => Promise<Answer>;
  /** Where an answer without an id, or without any content, means that nothing was saved. */
  needsAnswer?: boolean;
  /** Said once it is saved. */
  done?: string;
  /** Tells the lists behind, also when the person has left meanwhile. */
  onSaved?: (answer: Answer) => unknown;
  /** Where to go from here, unless the person has left. Without it the screen closes. */
  next?: (answer: Answer) => unknown;
}

/** Saves what a screen holds: checks it, asks, sends it, tells how that ended, and leads on. */
export function useSaving() {
  const { key } = useRoute();
  const isInFront = useInFront();
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  return async function save<Answer>(saving: Saving<Answer>) {
    const fault = await saving.check?.();
    if (fault) refuse(fault);
    if (saving.question) await confirm(saving.question, undefined, { isDanger: saving.isDanger });
    const answer = await saving.send();
    if (saving.needsAnswer && !answer) refuse('提交失败，请稍后再试');
    if (saving.done) Toast.show(saving.done);
    saving.onSaved?.(answer);
    if (!isShown.current) return;
    if (saving.next) saving.next(answer);
    else if (isInFront()) closeScreen(key);
    // Something that a link has opened above stays.
    else dropScreen(key);
  };
}
