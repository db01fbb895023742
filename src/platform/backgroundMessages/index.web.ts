export type MessageData = Record<string, unknown>;

/** A closed page hears of nothing. */
export const onBackgroundMessage = (_handle: (data: MessageData) => Promise<void>) => undefined;
