import { NativeModules } from "react-native";

/** Tells the iCloud account of the phone's owner apart from others, without asking them; fails without one. */
export const getCloudUserRecordId = async (): Promise<string | undefined> =>
  NativeModules.CloudUser?.getRecordId();
