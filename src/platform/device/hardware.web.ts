// A browser tells no page which machine it runs on.
export const brand = null;
export const deviceName = null;
export const isDevice = true;
export const manufacturer = null;
export const modelName = null;
export const osVersion = null;
