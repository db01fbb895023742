import type { ApolloClient } from "@apollo/client";
import { ClientPlatform } from "@app/schema";
import { Platform } from "react-native";
import { BUILD_IDENTIFIER } from "@/core/build";
import { bugsnag } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { graphQLErrorsOf } from "@/network/errors";
import { HandledError } from "@/observability/crash/HandledError";
import { getDeviceNameAsync } from "@/platform/device";
import { keyValueStore } from "@/platform/keyValueStore";
import { DeviceRegisterDocument } from "./deviceRegister.generated";

const { registeredDeviceTokenData } = ASYNC_STORAGE_KEYS;

/** What the server knows of the phone. */
interface Registration {
  token: string;
  permissionGranted: boolean;
  userId: string | undefined;
}
type StoredRegistration = Registration & { clientVersion: string };

export function storeDeviceRegisterData(registration: Registration) {
  const stored: StoredRegistration = { ...registration, clientVersion: BUILD_IDENTIFIER };
  keyValueStore
    .setItem(registeredDeviceTokenData, JSON.stringify(stored))
    .catch((cause) => bugsnag.error(new HandledError("Error storing device token", cause)));
}

export async function getDeviceRegisterData(): Promise<StoredRegistration | undefined> {
  try {
    const stored = await keyValueStore.getItem(registeredDeviceTokenData);
    return stored ? (JSON.parse(stored) ?? undefined) : undefined;
  } catch (cause) {
    bugsnag.error(new HandledError("Error getting stored device token", cause));
  }
}

export async function isRegistered({ token, permissionGranted, userId }: Partial<Registration>) {
  const stored = await getDeviceRegisterData();
  return (
    stored?.token === token &&
    stored?.permissionGranted === permissionGranted &&
    stored?.userId === userId &&
    stored?.clientVersion === BUILD_IDENTIFIER
  );
}

/** Tells the server where it reaches the user. Fails when it can't be asked; what it refuses is sent again later. */
export async function registerDevice(client: ApolloClient, registration: Registration) {
  const { data, error } = await client.mutate({
    mutation: DeviceRegisterDocument,
    variables: {
      pushToken: registration.token,
      deviceType: Platform.OS === "ios" ? ClientPlatform.IOS : ClientPlatform.ANDROID,
      deviceName: await getDeviceNameAsync(),
      clientVersion: BUILD_IDENTIFIER,
      pushPermissionGranted: registration.permissionGranted,
    },
    errorPolicy: "all",
  });
  if (error && graphQLErrorsOf(error).length === 0) throw error;
  if (!error && data?.deviceRegister?.userErrors.length === 0) storeDeviceRegisterData(registration);
}
