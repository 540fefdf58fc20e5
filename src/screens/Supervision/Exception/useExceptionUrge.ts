import { useUrging } from '~/screens/Supervision/shared/useUrging';
import { useStores } from '~/stores/useStores';
import { type ExceptionScreen, rulesOf, type UrgeKind } from './urgeKinds';

/** Urges about the rows of one kind; see `useUrging`. */
export const useExceptionUrge = <Row extends object>(kind: UrgeKind<Row>, screen: ExceptionScreen) =>
  useUrging(rulesOf(kind, screen, useStores()));
