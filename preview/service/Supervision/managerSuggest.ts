/*
 * Serves the suggestions for managers and lets them urge somebody about one or ignore it.
 * Suggestions are looked up through the projects of the asking company, and an urge is stored with
 * the details found there.
 */
import { people } from '../data/people';
import { projectsOfCompany } from '../data/projects';
import { ignoreSuggestion, suggestionsIn } from '../data/suggestions';
import { noteUrge } from '../data/urges';
import { type Endpoints, Refusal } from '../types';

const inCompany = (companyId: string) => suggestionsIn(projectsOfCompany(companyId).map(({ id }) => id));

/** What managers are advised to look after. */
export const management: Endpoints = {
  'GET /office/management/list': (_, { companyId }) => inCompany(companyId),
  'GET /office/management/urge': ({ bId, type, targetUserId, ...flag }, { companyId }) => {
    // Urging needs a known person, so this is checked before anything is noted.
    const person = people.find(({ userId }) => userId === targetUserId);
    if (!person) throw new Refusal('该人员已不在公司');
    // Id and type must both match. If no suggestion does, the urge is still noted, without message
    // or project.
    const about = inCompany(companyId).find((one) => one.bId === bId && one.type === type);
    return noteUrge(bId, flag, {
      exceptionType: type,
      exceptionName: `管理建议-${about?.typeDesc ?? ''}`,
      detailName: about?.message,
      projectName: projectsOfCompany(companyId).find(({ id }) => id === about?.projectId)?.name,
      userId: person.userId,
      userName: person.userName,
      userMobile: person.phone,
    });
  },
  'GET /office/management/setIgnore': (suggestion) => {
    ignoreSuggestion(suggestion);
    return true;
  },
};
