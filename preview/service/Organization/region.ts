import type { Endpoints } from '../types';

const region = (code: string, name: string) => ({ code, name });

const cities: Record<string, object[]> = {
  330000: [region('330100', '杭州市'), region('330200', '宁波市')],
  320000: [region('320100', '南京市'), region('320500', '苏州市')],
  440000: [region('440100', '广州市'), region('441900', '东莞市')],
};

const areas: Record<string, object[]> = {
  330100: [region('330106', '西湖区'), region('330110', '余杭区')],
  // A city without districts.
  441900: [],
};

export const regions: Endpoints = {
  'GET /dictionary/region/province/v1': () => [
    region('330000', '浙江省'),
    region('320000', '江苏省'),
    region('440000', '广东省'),
  ],
  'GET /dictionary/region/city/v1': ({ provinceCode }) => cities[String(provinceCode)] ?? [],
  'GET /dictionary/region/area/v1': ({ cityCode }) => areas[String(cityCode)] ?? [region(`${cityCode}1`, '市辖区')],
};
