const request = async () => false;

/** Gives what asks for the permission to notify, and tells the server where. False when that fails. */
// TODO(notifications): there are none to allow.
export const useRequestPermissionAndDeviceRegister = () => request;
