export const getCloudUserRecordId = async (): Promise<string | undefined> => undefined;
