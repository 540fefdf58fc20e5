/** Machines that the projects lease by the day. */
export const leaseMachines = [
  '挖掘机 PC200',
  '汽车吊 25吨',
  '压路机 18吨',
  '洒水车 8吨',
  '高空作业平台（剪叉式，14米）',
].map((materialName, i) => ({
  id: `m${i + 1}`,
  materialName,
  unit: '台班',
  supplierMaterial: `machine${i + 1}`,
  unitPriceTax: [260, 320, 180, 120, 90][i],
}));
