import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  getManagerSuggestCancle,
  getManagerSuggestList,
  getManagerSuggestUrge,
  type SuggestionRecord,
  type SuggestionUrge,
} from '~/services/Supervision/managerSuggest';

/** What the service advises a manager to look after. */
export class ManagerSuggestStore extends BaseStore {
  async fetchMyUrgingList() {
    return (await getManagerSuggestList()) ?? [];
  }

  /** Urges somebody about a suggestion, or notes that they were called. */
  @floatLoading
  fetchManagerSuggessUrge(urge: SuggestionUrge) {
    return getManagerSuggestUrge(urge);
  }

  @floatLoading
  fetchManagerSuggessCancle({ bId, type, projectId }: SuggestionRecord) {
    return getManagerSuggestCancle({ whetherUrge: 1, bId, type, projectId });
  }
}
