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
