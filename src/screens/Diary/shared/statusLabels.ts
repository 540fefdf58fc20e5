interface Judged {
  status?: number | null;
}

const texts = ['未整改', '已整改', '正常'];

/** How a record's problem stands; nothing while it has no status. */
export const getStatusText = ({ status }: Judged): string | undefined => texts[status ?? -1];

export const getStatusBackgroundColor = ({ status }: Judged) => (status === 0 ? '#FF1515FF' : '#008230FF');
