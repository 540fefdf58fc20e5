import { brightBlueColor } from '~/theme/colors';
export const SheetStatus = { NEW: 0, ASKING: 1, COMPLETED: 2 } as const;

export const enquiryStatusConfig = {
  [SheetStatus.NEW]: { text: '待询价', color: '#FF7D00' },
  [SheetStatus.ASKING]: { text: '询价中', color: brightBlueColor },
  [SheetStatus.COMPLETED]: { text: '已完成', color: '#00CD1D' },
};

export const isCompleted = (sheet?: { status?: unknown } | null) => Number(sheet?.status) === SheetStatus.COMPLETED;
