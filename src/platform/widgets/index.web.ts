export const reloadAllTimelines = () => undefined;
export const reloadTimelines = (_kind: string) => undefined;
export const getItem = async (_key: string): Promise<string | null | undefined> => undefined;
export const setItem = async (_key: string, _value: string) => undefined;
