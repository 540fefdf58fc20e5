import type { Endpoints } from '../types';

const region = (code: string, name: string) => ({ code, name });

export const regions: Endpoints = {
  'GET /dictionary/region/province/v1': () => [region('330000', '浙江省'), region('320000', '江苏省')],
  'GET /dictionary/region/city/v1': ({ provinceCode }) =>
    provinceCode === '330000'
      ? [region('330100', '杭州市'), region('330200', '宁波市')]
      : [region('320100', '南京市'), region('320500', '苏州市')],
  'GET /dictionary/region/area/v1': ({ cityCode }) =>
    cityCode === '330100'
      ? [region('330106', '西湖区'), region('330110', '余杭区')]
      : [region(`${cityCode}1`, '市辖区')],
};
