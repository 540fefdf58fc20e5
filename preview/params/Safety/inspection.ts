import type { InspectionRouteParams } from '~/screens/Safety/Inspection/routes';
import { fileUrl } from '../../service/data/files';
import { handBack, type Samples } from '../types';

export const inspection: Samples<InspectionRouteParams> = {
  InspectionCreate: [
    { onRefresh: handBack },
    { syncData: { photos: [{ url: fileUrl('刚拍的照片.jpg') }] } },
    { isSelectProject: true },
  ],
  InspectionDetail: [
    { id: 'inspection-1', problemDesc: '坡道照明损坏', onRefresh: handBack },
    { id: 'inspection-4' },
    { id: 'inspection-2' },
  ],
  InspectionRecord: [{}, { projectId: 'p2' }],
  InspectionSubmittedPage: undefined,
};
