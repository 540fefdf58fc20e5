/** What the service may let a person do with an order. */
export const operations = {
  approval: { label: '通过', isMain: true },
  reject: { label: '整改驳回', isMain: false },
  close: { label: '关闭整改单', isMain: false },
  restart: { label: '重新发起', isMain: true },
  processStart: { label: '申请审批', isMain: true },
  processDetail: { label: '查看审批进度', isMain: true },
  reply: { label: '整改回复', isMain: true },
  edit: { label: '修改回复', isMain: false },
} as const;

export type Operation = keyof typeof operations;

const decisions: readonly Operation[] = ['approval', 'processStart'];

/** The buttons at the foot, and what lies behind "更多" when there are more than three. */
export function footerOf(buttonTypes: readonly string[] | null | undefined) {
  const offered = (buttonTypes ?? []).filter((code): code is Operation => Object.hasOwn(operations, code));
  if (offered.length <= 3) return { buttons: offered, more: [] };
  return {
    buttons: offered.filter((code) => decisions.includes(code)),
    more: offered.filter((code) => !decisions.includes(code)),
  };
}
