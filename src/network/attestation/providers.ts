import { Platform } from "react-native";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import type { AndroidProvider, AppCheckConfig, AppleProvider } from "@/platform/appCheck";
import { keyValueStore } from "@/platform/keyValueStore";

const IOS_PROVIDERS: readonly AppleProvider[] = [
  "debug",
  "deviceCheck",
  "appAttest",
  "appAttestWithDeviceCheckFallback",
];
const DEFAULT_IOS_PROVIDER = "appAttestWithDeviceCheckFallback";

const ANDROID_PROVIDERS: readonly AndroidProvider[] = ["debug", "playIntegrity"];
const DEFAULT_ANDROID_PROVIDER = "playIntegrity";

/** Who vouches for the app on an iPhone; nobody elsewhere. */
export const getIosProvider = async () =>
  Platform.OS === "ios" ? ((await forcedProvider(IOS_PROVIDERS)) ?? DEFAULT_IOS_PROVIDER) : undefined;

/** Who vouches for the app on an Android phone; nobody elsewhere. */
export const getAndroidProvider = async () =>
  Platform.OS === "android"
    ? ((await forcedProvider(ANDROID_PROVIDERS)) ?? DEFAULT_ANDROID_PROVIDER)
    : undefined;

/** Nothing on platforms without such a service. */
export async function buildAppCheckConfig({ uuid = "" }): Promise<AppCheckConfig | undefined> {
  const withDebugToken = <Provider extends string>(provider: Provider) => ({
    provider,
    ...(provider === "debug" && { debugToken: uuid }),
  });
  const [apple, android] = [await getIosProvider(), await getAndroidProvider()];
  if (apple) return { apple: withDebugToken(apple) };
  if (android) return { android: withDebugToken(android) };
}

/** The provider that a developer chose, if this platform has it. */
async function forcedProvider<Provider extends string>(providers: readonly Provider[]) {
  const forced = await keyValueStore.getItem(ASYNC_STORAGE_KEYS.attestationForceProvider);
  return providers.find((provider) => provider === forced);
}
