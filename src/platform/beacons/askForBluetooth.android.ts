import { PermissionsAndroid } from "react-native";

/** The system shows one question at a time. */
export async function askForBluetooth() {
  await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT);
  await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN);
}
