/** A browser tells no page which machine it runs on. */
export const hardwareDeviceId: string | undefined = undefined;

export const getLastUpdateTime = async (): Promise<Date> => new Date(document.lastModified);
