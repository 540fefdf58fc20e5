import { get } from '../utils/ApiClient';

export const getAllUnReadMessage = () => get<number | null>('/message/store/getAllUnReadMessage');
