import { BaseStore } from '../framework/BaseStore';
import { floatLoading } from '../framework/loading';
import { addCodeUser, getInvitation } from '../services/projectAdmin';

/** Joining and administering projects. */
export class ProjectManagerStore extends BaseStore {
  @floatLoading
  fetchAddProject(params: { token: string }) {
    return addCodeUser(params);
  }

  @floatLoading
  fetchInvitationInfo(params: { token: string }) {
    return getInvitation(params);
  }
}
