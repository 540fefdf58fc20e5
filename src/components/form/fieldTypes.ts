import { lazy } from 'react';
import { FieldTypeRegistry } from './registry';

const input = lazy(() => import('./fields/InputRow'));

/** Each loads when a form first shows it. */
Object.assign(FieldTypeRegistry, {
  default: input,
  singleInput: input,
  numberInput: lazy(() => import('./fields/NumberInputField')),
  moneyInput: lazy(() => import('./fields/MoneyInputField')),
  textarea: lazy(() => import('./fields/TextareaField')),
  card: lazy(() => import('./fields/CardField')),
  suiteCard: lazy(() => import('./fields/SuiteCardForm')),
  cardArray: lazy(() => import('./fields/CardArrayField')),
});
