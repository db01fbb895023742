import {
  type AppCheck,
  getToken,
  initializeAppCheck,
  ReactNativeFirebaseAppCheckProvider,
} from "@react-native-firebase/app-check";

export type AppleProvider = "debug" | "deviceCheck" | "appAttest" | "appAttestWithDeviceCheckFallback";
export type AndroidProvider = "debug" | "playIntegrity";

export interface AppCheckConfig {
  apple?: { provider: AppleProvider; debugToken?: string };
  android?: { provider: AndroidProvider; debugToken?: string };
}

let service: AppCheck | undefined;

/** The platform's word that this is the genuine app on a genuine phone. */
export const appCheck = {
  initialize(config: AppCheckConfig) {
    const provider = new ReactNativeFirebaseAppCheckProvider();
    provider.configure(config);
    service = initializeAppCheck(undefined, { provider, isTokenAutoRefreshEnabled: false });
  },

  async getToken(forceRefresh: boolean): Promise<string | undefined> {
    if (!service) throw new Error("The app-check service is not ready");
    const { token } = await getToken(service, forceRefresh);
    return token;
  },
};
