/** The groups by which exceptions can be opened. */
export const LaunchType = {
  YCQD: '1',
  JYYC: '2',
  CLYC: '3',
  HTYC: '4',
  ZFYC: '5',
  ZLYAQYC: '6',
} as const;

export const launchLabels: Record<string, string> = {
  [LaunchType.YCQD]: '异常清单',
  [LaunchType.JYYC]: '公司异常',
  [LaunchType.CLYC]: '材料异常',
  [LaunchType.HTYC]: '合同异常',
  [LaunchType.ZFYC]: '支付异常',
  [LaunchType.ZLYAQYC]: '质量与安全异常',
};

/** What can go wrong in a company. These codes and those of the projects overlap: each counts in its own list. */
export const ExceptionCompanyType = {
  ZJLQ: '01',
  BXIULQ: '02',
  BXIANLQ: '03',
  TBCS: '04',
  SPCS: '05',
} as const;

/** What can go wrong in a project, by the codes that counts and urges carry. */
export const ExceptionProjectType = {
  CLCGCQ: '01',
  CLCS: '02',
  WDJSH: '03',
  HTWSPZJQS: '04',
  HTCSWQS: '05',
  HTCF: '06',
  FKCSQJE: '07',
  WFPFK: '08',
  WHTFK: '09',
  WSQFK: '10',
  ZGCSWWC: '11',
  SGRZCSWTX: '12',
  SPCSWCL: '13',
  JSWCLDQR: '14',
  ANJCCSWJX: '15',
  QSWFK: '16',
} as const;
