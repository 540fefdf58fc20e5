import equal from 'fast-deep-equal';
import type { FormInstance } from 'rc-field-form';
import type { ReactElement } from 'react';
import { Cancelled } from '~/utils/feedback';
import { isRecord } from '~/utils/plainCopy';
import { FormField } from './FormField';
import { firstReports } from './firstReports';
import { nameOf, nest, type Path, toPath, valueAt } from './names';
import type { FieldOptions, FieldValue, FormValues } from './types';

/** By field, nested as the values are. */
interface FormErrors {
  [name: string]: { errors: { message: string; field: string }[] } | FormErrors;
}

/** Some field isn't filled as it has to be; `message` is the first thing to tell. */
export class InvalidForm extends Cancelled {
  constructor(
    readonly errors: FormErrors,
    message: string,
    /** The field that it is about. */
    readonly field: string,
  ) {
    super();
    this.message = message;
  }
}

/** Ends with a dot, so that "amount." doesn't begin "amountText.". */
const keyOf = (path: Path) => `${path.join('.')}.`;

const overlap = (a: string, b: string) => a.startsWith(b) || b.startsWith(a);

/** By the place in the schema, and within a list by the row. */
function compareHeights(order: readonly string[], a: Path, b: Path) {
  const placeOf = (path: Path) => {
    const place = order.findIndex((key) => keyOf(path).startsWith(key));
    return place < 0 ? order.length : place;
  };
  const rowOf = (path: Path) => Number(path.find((part) => typeof part === 'number') ?? 0);
  // What a composite field holds under names of its own has no known place, and stays where it was mounted.
  if (placeOf(a) === order.length || placeOf(b) === order.length) return 0;
  return placeOf(a) - placeOf(b) || rowOf(a) - rowOf(b);
}

/**
 * The values of one form, by name: "remark", "supplier.phone", "rows[0].count".
 * A field that neither the person nor code has changed shows its initial value, whatever that is now.
 */
export class FormObject {
  onChange?: (changed: FormValues, all: FormValues) => void;
  /** The names of the fields from top to bottom. */
  getOrder: () => readonly string[] = () => [];
  /** Fields whose code was on its way when they were drawn: until it has come, their own rules are missing. */
  readonly lateFields = new Set<unknown>();
  /** The field that keeps the form from being sent, until it is changed. */
  refused?: string;
  private refusals = 0;
  /** Until the form has settled, no change in it is the person's. */
  private isSettled = false;
  /** Counts the changes; what is set together has one number. */
  private turn = 0;
  private isShowingData = false;
  private readonly turns = new Map<string, number>();
  /** Of every field that has had a value, drawn or not. */
  private readonly known = new Map<string, Path>();
  private readonly initials = new Map<string, FieldValue>();
  private readonly own = new Set<string>();
  private readonly listeners = new Set<() => void>();

  constructor(private readonly fields: FormInstance) {}

  getFieldValue = (name: string): FieldValue => this.fields.getFieldValue(toPath(name));

  /** The values of the fields that are drawn, or of the names given. */
  getFieldsValue = (names?: readonly string[]): FormValues =>
    names ? this.fields.getFieldsValue(names.map(toPath)) : this.fields.getFieldsValue();

  /** Replaces the values of these fields and leaves the others alone. */
  setFieldsValue = (values: FormValues) => {
    this.report(() => {
      const changes = this.flatten(values, this.getPaths().map(keyOf));
      this.nextTurn();
      for (const [path] of changes) this.own.add(this.note(path));
      this.fields.setFields(changes.map(([name, value]) => ({ name, value, errors: [] })));
    });
  };

  /** Back to the initial values. */
  resetFields = (names?: readonly string[]) => {
    const keys = names?.map((name) => keyOf(toPath(name))) ?? [''];
    const isReset = (key: string) => keys.some((start) => key.startsWith(start));
    this.report(() => {
      const paths = this.getPaths().filter((path) => isReset(keyOf(path)));
      for (const key of this.own) if (isReset(key)) this.own.delete(key);
      this.nextTurn();
      for (const path of paths) this.note(path);
      const drawn = this.getPaths().map(keyOf);
      const undrawn = [...this.known].filter(([key]) => isReset(key) && !drawn.some((one) => overlap(one, key)));
      this.fields.resetFields(paths);
      this.fields.setFields(
        undrawn
          .filter(([key]) => !undrawn.some(([outer]) => outer !== key && key.startsWith(outer)))
          .map(([key, name]) => ({ name, value: this.initials.get(key) })),
      );
      const initials = paths.filter((path) => this.initials.has(keyOf(path)));
      this.fields.setFields(initials.map((name) => ({ name, value: this.initials.get(keyOf(name)) })));
    });
  };

  /** The values when every field is filled as it has to be; fails with `InvalidForm` otherwise. */
  validateFields = async (names?: readonly string[]): Promise<FormValues> => {
    const values = this.getFieldsValue(names);
    try {
      await (names ? this.fields.validateFields(names.map(toPath), { recursive: true }) : this.fields.validateFields());
    } catch (failure) {
      const { errorFields } = failure as { errorFields: { name: Path; errors: string[] }[] };
      // Nothing is wrong, but another check began meanwhile, perhaps of a value that changed.
      if (!errorFields.length) return equal(values, this.getFieldsValue(names)) ? values : this.validateFields(names);
      const order = this.getOrder().map((name) => keyOf(toPath(name)));
      errorFields.sort((a, b) => compareHeights(order, a.name, b.name));
      const errors = errorFields.map(
        ({ name, errors }) =>
          [name, { errors: errors.map((message) => ({ message, field: name.join('.') })) }] as const,
      );
      throw new InvalidForm(nest(errors) as FormErrors, errorFields[0].errors[0], nameOf(errorFields[0].name));
    }
    return this.getFieldsValue(names);
  };

  getFieldError = (name: string): string[] | undefined => {
    const errors = this.fields.getFieldError(toPath(name));
    return errors.length ? errors : undefined;
  };

  /** Binds an element of a composite field to a name of its own: it gets `value` and `onChange`. */
  getFieldDecorator = (name: string, options?: FieldOptions) => (element: ReactElement) => (
    <FormField key={name} form={this} name={name} options={options}>
      {element}
    </FormField>
  );

  /** Marks a field that keeps the form from being sent, and brings it into sight. */
  refuse(name: string | undefined) {
    this.refused = name;
    this.refusals += 1;
    this.notify();
  }

  /** Another number each time the field is refused, and nothing while it isn't. */
  refusalOf = (name: string) => (this.refused === name ? this.refusals : undefined);

  /**
   * For what a choice brings from the service: the fields are emptied at once, unless they are to keep what they hold,
   * and what is handed back fills those that nobody has touched since. Another choice that awaits the same fields ends it.
   */
  awaitValues(names: readonly string[], { keeps = false } = {}) {
    if (!keeps) this.setFieldsValue(Object.fromEntries(names.map((name) => [name, undefined])));
    this.nextTurn();
    for (const name of names) this.note(toPath(name));
    const { turn } = this;
    const isUntouched = (name: string) => {
      const key = keyOf(toPath(name));
      return [...this.turns].every(([set, at]) => at <= turn || !overlap(set, key));
    };
    return (values: FormValues) => {
      const open = names.filter((name) => name in values && isUntouched(name));
      if (open.length) this.setFieldsValue(Object.fromEntries(open.map((name) => [name, values[name]])));
    };
  }

  /** Calls back after every change; for `useSyncExternalStore`. */
  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** A field tells its initial value as it is now. */
  showInitial(name: string, initialValue: FieldValue) {
    const path = toPath(name);
    const key = keyOf(path);
    const isAnother = this.initials.has(key) && !equal(this.initials.get(key), initialValue);
    this.initials.set(key, initialValue);
    this.known.set(key, path);
    if (!isAnother || this.holdsOwn(key)) return;
    // The fields of one record tell one after the other.
    if (!this.isShowingData) {
      this.nextTurn();
      this.isShowingData = true;
      Promise.resolve().then(() => {
        this.isShowingData = false;
      });
    }
    this.note(path);
    this.fields.setFields([{ name: path, value: initialValue, errors: [] }]);
    this.notify();
  }

  /** A field is about to change, by the person unless it says otherwise. */
  edit(name: string) {
    if (firstReports.isRunning()) return;
    this.nextTurn();
    this.own.add(this.note(toPath(name)));
    this.unmark(toPath(name));
    this.settle();
  }

  /** From now on a change counts as the person's work. */
  settle() {
    this.isSettled = true;
  }

  /** Whether the field got its value with the last change of these others, or since: a draft brings both. */
  isSetWith(name: string, others: readonly string[]) {
    const turnOf = (one: string) => {
      const key = keyOf(toPath(one));
      return Math.max(0, ...[...this.turns].map(([set, turn]) => (overlap(set, key) ? turn : 0)));
    };
    return this.getFieldValue(name) !== undefined && turnOf(name) >= Math.max(1, ...others.map(turnOf));
  }

  /** Of a field of several values the first that changes takes the mark away. */
  private readonly unmark = (path: Path) => {
    if (this.refused && overlap(keyOf(toPath(this.refused)), keyOf(path))) this.refused = undefined;
  };

  private nextTurn() {
    this.turn += 1;
    this.isShowingData = false;
  }

  private note(path: Path) {
    const key = keyOf(path);
    this.turns.set(key, this.turn);
    this.known.set(key, path);
    return key;
  }

  /** After every change, with what changed and with all values. */
  changed = (changed: FormValues, all: FormValues) => {
    this.notify();
    if (this.isSettled || firstReports.isTapped()) this.onChange?.(changed, all);
    else firstReports.run(() => this.onChange?.(changed, all));
  };

  private notify() {
    for (const listener of this.listeners) listener();
  }

  private holdsOwn(key: string) {
    return [...this.own].some((one) => overlap(one, key));
  }

  private getPaths() {
    return this.fields.getFieldsError().map((field) => field.name as Path);
  }

  private report(change: () => void) {
    const before = this.getFieldsValue();
    change();
    const all = this.getFieldsValue();
    const changed = this.getPaths().filter((path) => !equal(valueAt(before, path), valueAt(all, path)));
    changed.forEach(this.unmark);
    if (changed.length) this.changed(this.fields.getFieldsValue(changed), all);
  }

  /** A record is one value, unless fields lie in it. */
  private flatten(values: FormValues, keys: readonly string[], parent: Path = []): [Path, FieldValue][] {
    return Object.entries(values).flatMap(([name, value]): [Path, FieldValue][] => {
      const path = [...parent, ...toPath(name)];
      const key = keyOf(path);
      const holdsFields = isRecord(value) && !keys.includes(key) && keys.some((one) => one.startsWith(key));
      return holdsFields ? this.flatten(value, keys, path) : [[path, value]];
    });
  }
}
