/** iPhones hear beacons with the permission to know their place. */
export const askForBluetooth = async () => undefined;
