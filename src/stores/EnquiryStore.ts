import { BaseStore } from '../framework/BaseStore';
import { getAppointInfo } from '../services/enquiry';

/** Enquiry sheets and the quotes that answer them. */
export class EnquiryStore extends BaseStore {
  fetchAppointInfo(params: { id: string }) {
    return getAppointInfo(params);
  }
}
