import { post } from '../utils/ApiClient';

export const getChannel = (projectId: string | undefined) =>
  post<string | boolean | null>('/contract/purchase/piecemeal/applyChannel/v1', { projectId }, { isSilent: true });
