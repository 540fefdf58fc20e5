import type { MaterialRouteParams } from '~/screens/Material/Picker/routes';
import { materials } from '../../service/data/materials';
import { handBack, type Samples } from '../types';

const picker = { initSelectList: JSON.stringify([materials[4]]), callBack: handBack };
const lease = { ...picker, initSelectList: '[]', materialListTitle: '选择租赁物', isShowAdd: false };

export const material: Samples<MaterialRouteParams> = {
  SelectMaterial: [
    { ...picker, tabKeys: ['subject'] },
    { ...picker, tabKeys: ['order', 'newContract', 'subject'], supplierId: 's3', businessType: 'call' },
    { ...picker, tabKeys: ['wait', 'proc', 'contract', 'budget'], supplierId: 's3' },
    { ...picker, tabKeys: ['common', 'history', 'call'] },
    { ...picker, tabKeys: ['receipt', 'purchase', 'cash'], supplierId: 's3' },
    { ...lease, tabKeys: ['leasesContract', 'leasesProject'], supplierId: 's6' },
    { ...lease, tabKeys: ['leasesOrder'], supplierId: 's5' },
  ],
  SelectMaterialCommon: [
    { value: [materials[4]], projectId: 'p1', businessType: 'purchase', onConfirm: handBack },
    { projectId: 'p1', businessType: 'purchasePlan', onConfirm: handBack },
  ],
  MaterialAdd: [{}, { name: '止水钢板' }],
};
