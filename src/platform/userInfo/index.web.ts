export const setNativeUserId = (_userId: string | undefined) => undefined;
