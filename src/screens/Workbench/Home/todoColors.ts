const colorArray: Readonly<Record<string, { background: string; text: string }>> = {
  Approval: { background: '#FFF2DD', text: '#FFAA1D' },
  Contract: { background: '#EEF6FC', text: '#0289DC' },
  Tender: { background: '#E8F6EF', text: '#09A857' },
  material: { background: '#DBE7F2', text: '#3A79EF' },
  construction: { background: '#E0E1EA', text: '#272C45' },
  payment: { background: '#FAF4D4', text: '#FFD500' },
  margin: { background: '#DEF9F6', text: '#00CDB6' },
  certificate: { background: '#F1E0F0', text: '#A5009A' },
  reconciliation: { background: '#EEE0E4', text: '#8E002B' },
  task: { background: '#E0E1EA', text: '#272C45' },
  other: { background: '#EBDBF7', text: '#6F00C7' },
};

/** Colours of a to-do's tag by its type. */
export const tagColors = (type = 'other') => (Object.hasOwn(colorArray, type) ? colorArray[type] : colorArray.other);
