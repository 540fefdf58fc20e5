import type { Endpoints } from './types';

export const lease: Endpoints = {
  'GET /category/scaffold/lease/repair/item/list': () => ['弯曲校正', '切割接长', '除锈刷漆', '更换插销', '丢失赔偿'],
};
