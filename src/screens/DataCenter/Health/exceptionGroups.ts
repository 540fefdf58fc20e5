const groups: Record<string, readonly string[]> = {
  材料: ['01', '02', '03', '14'],
  合同: ['04', '05', '06'],
  支付: ['07', '08', '09', '10', '16'],
  质量安全: ['11', '12', '15'],
  审批: ['13'],
};

/** What an exception of that kind is about; nothing for a kind that this version doesn't know. */
export const exceptionGroup = (attribute: unknown) =>
  Object.keys(groups).find((name) => groups[name].includes(String(attribute)));
