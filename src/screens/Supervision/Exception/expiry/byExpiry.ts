interface ByExpiry<Row> {
  expired: readonly Row[];
  expiring: readonly Row[];
}

/** What has expired stands before what soon will. */
export const byExpiry = <Row>({ expired, expiring }: ByExpiry<Row>) => ({
  sections: [
    { title: '已超过到期日期', list: expired },
    { title: '即将超过到期日期', list: expiring },
  ],
});
