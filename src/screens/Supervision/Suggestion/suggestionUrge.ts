import type { Urging } from '~/screens/Supervision/shared/useUrging';
import type { SuggestionRecord, SuggestionUrge } from '~/services/Supervision/managerSuggest';

/** What the service is told of a call or an urge. Of a first call it isn't told the project. */
export function suggestionUrge({ row, earlier, person, flag }: Urging<SuggestionRecord>): SuggestionUrge {
  const isFirstCall = !earlier && 'whetherCall' in flag;
  return {
    targetUserId: person.userId ?? '',
    bId: earlier?.outId ?? row.bId,
    type: row.type,
    ...(isFirstCall ? undefined : { projectId: row.projectId }),
    ...flag,
  };
}
