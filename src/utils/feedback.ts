import { action, observable, observableRef } from 'mobx';

interface ToastOptions {
  position?: 'top' | 'center' | 'bottom';
  /** Milliseconds it stays. */
  duration?: number;
  /** Milliseconds before it appears. */
  delay?: number;
}

interface ToastMessage {
  key: number;
  text: string;
  position: NonNullable<ToastOptions['position']>;
}

export interface Question {
  key: number;
  title: string;
  message: string;
  /** Missing for a message with one button. */
  cancel?: string;
  confirm: string;
  /** Confirming can't be undone. */
  isDanger?: boolean;
  answer(confirmed: boolean): void;
}

/** Ends an operation whose question was answered with cancel: neither an error nor a crash. */
export class Cancelled extends Error {
  constructor(message = '') {
    super(message);
    this.name = 'Cancelled';
  }
}

/** What is being said to the person; the topmost layer of the screen draws it. */
class Feedback {
  @observableRef accessor toasts: readonly ToastMessage[] = [];
  @observableRef accessor questions: readonly Question[] = [];
  @observable accessor lastKey = 0;

  @action show(text: string, position: ToastMessage['position']) {
    const key = ++this.lastKey;
    // Three requests that fail alike say so once.
    this.toasts = [...this.toasts.filter((toast) => toast.text !== text), { key, text, position }];
    return key;
  }

  @action hide(key: number) {
    this.toasts = this.toasts.filter((toast) => toast.key !== key);
  }

  @action withdraw(text: string | undefined) {
    if (this.toasts.some((toast) => toast.text === text))
      this.toasts = this.toasts.filter((toast) => toast.text !== text);
  }

  @action ask(question: Omit<Question, 'key'>) {
    this.questions = [...this.questions, { ...question, key: ++this.lastKey }];
  }

  @action settle(question: Question, confirmed: boolean) {
    if (!this.questions.includes(question)) return;
    this.questions = this.questions.filter((one) => one !== question);
    question.answer(confirmed);
  }
}

export const feedback = new Feedback();

/** A short message over everything, gone by itself. */
export const Toast = {
  positions: { TOP: 'top', CENTER: 'center', BOTTOM: 'bottom' } as const,

  show(text: string, { position = 'center', duration = 2500, delay = 0 }: ToastOptions = {}) {
    if (!text) return;
    const show = () => {
      const key = feedback.show(text, position);
      setTimeout(() => feedback.hide(key), duration);
    };
    if (delay) setTimeout(show, delay);
    else show();
  },
};

/**
 * Asks before an action: completes on the confirm button, fails with `Cancelled` on the other. So does the same
 * question while it is open: who taps twice is asked, and acts, once.
 */
export function confirm(
  message: string,
  title = '提示',
  labels: { cancel?: string; confirm?: string; isDanger?: boolean } = {},
) {
  return new Promise<void>((resolve, reject) => {
    if (feedback.questions.some((one) => one.message === message && one.title === title))
      return reject(new Cancelled());
    feedback.ask({
      isDanger: labels.isDanger,
      title,
      message,
      cancel: labels.cancel ?? '取消',
      confirm: labels.confirm ?? '确定',
      answer: (confirmed) => (confirmed ? resolve() : reject(new Cancelled())),
    });
  });
}

/** A message that stays until its one button is pressed. */
export function alert(message: string, title = '提示') {
  if (feedback.questions.some((one) => one.message === message && one.title === title)) return;
  feedback.ask({ title, message, confirm: '知道了', answer: () => {} });
}

/** Ends an operation with words for the person. */
export function refuse(message: string): never {
  Toast.show(message);
  throw new Cancelled();
}
