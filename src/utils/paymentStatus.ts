/** What has become of a bill or of an order. The server has two spellings for a receipt that failed. */
export const statusKeyOf = (status?: { key?: string } | null): string | undefined =>
  status?.key === 'reciept_failed' ? 'receipt_failed' : status?.key;
