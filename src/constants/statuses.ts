export const STATUS = { TRUE: true, FALSE: false } as const;
