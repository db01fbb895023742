import { createContext, useCallback, useContext } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useSharedState } from "@/core/state/sharedState";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { increment, timeStats } from "@/observability/metrics";
import { appCheck } from "@/platform/appCheck";
import { platform } from "@/platform/device";
import { keyValueStore } from "@/platform/keyValueStore";
import { randomUUID } from "@/platform/random";
import { buildAppCheckConfig } from "./providers";

/** Exactly one of the two. */
type TokenAnswer = { token: string; error?: undefined } | { token?: undefined; error: string };

/** Whoever shares it sets the service up only once. */
export const DeviceAttestationContext = createContext({ didPrepareAppCheck: false });

export function useDeviceAttestation() {
  const preparation = useContext(DeviceAttestationContext);
  const { value: isForced } = useSharedState("forceRefreshAppCheckToken", false);

  /** A proof for the server that this is the genuine app. Never fails: a failure is its answer. */
  const getToken = useCallback(async (): Promise<TokenAnswer> => {
    timeStats.startRecording("AttestationTime");
    const answer = await askForToken(preparation, isForced);
    const status = answer.token ? "success" : "failure";
    timeStats.reportRecording("AttestationTime", { status });
    increment("AttestationResult", { status, os: platform });
    return answer;
  }, [preparation, isForced]);
  return { getToken };
}

async function askForToken(
  preparation: { didPrepareAppCheck: boolean },
  isForced: boolean,
): Promise<TokenAnswer> {
  try {
    // Raised before the first wait: who comes meanwhile must not set the service up again.
    if (!preparation.didPrepareAppCheck) {
      preparation.didPrepareAppCheck = true;
      await prepareAppCheck();
    }
  } catch (error) {
    console.warn(error);
    return { error: `AppCheck initialization error: ${messageOf(error)}` };
  }

  try {
    const token = await appCheck.getToken(isForced);
    return token ? { token } : { error: "AppCheck getToken error: token is missing" };
  } catch (error) {
    const message = messageOf(error);
    // The service refuses such as emulators and phones without its store.
    if (message.includes("appCheck/token-error")) console.warn(error);
    else bugsnag.warn(error);
    return { error: `AppCheck getToken error: ${message}` };
  }
}

async function prepareAppCheck() {
  const { attestationDebugUuid } = ASYNC_STORAGE_KEYS;
  let uuid = await keyValueStore.getItem(attestationDebugUuid);
  if (!uuid) {
    uuid = randomUUID();
    await keyValueStore.setItem(attestationDebugUuid, uuid);
  }
  const config = await buildAppCheckConfig({ uuid });
  if (config) appCheck.initialize(config);
}

const messageOf = (error: unknown) => (error as Error | undefined)?.message || "-no message-";
