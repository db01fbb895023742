import type { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { keyValueStore } from "@/platform/keyValueStore";

const { createNewUserReportingParamsV3: PARAMS, signedOutUserId, isReturningUser } = ASYNC_STORAGE_KEYS;

interface Launch {
  isFirst: boolean;
  user?: { id: string } | null;
  accessToken: string | null;
}

/** Notes who used the app before, for the report on the next new user. Never fails. */
export async function storeNewUserReportingParams({ isFirst, user, accessToken }: Launch) {
  try {
    if (await keyValueStore.getItem(PARAMS)) return;
    const signedOut = await keyValueStore.getItem(signedOutUserId).catch(bugsnag.warn);
    const params = {
      accessTokenAvailable: Boolean(accessToken),
      firstLaunch: isFirst,
      previousUserId: user?.id,
      signedOutUserId: signedOut ?? undefined,
    };
    await keyValueStore.setItem(PARAMS, JSON.stringify(params));
  } catch (error) {
    bugsnag.warn(error);
  }
}

/** Reports once for each new user what was noted of the ones before. */
export async function reportNewUser(reportEvent: ReturnType<typeof useQuillet>["reportEvent"]) {
  const reportOddity = (interactionType: InteractionType, interactionValue?: string) =>
    reportEvent({
      type: "interaction",
      interactionType,
      interactionValue,
      pageType: PageType.AppBoot,
      isSystemEvent: true,
    });

  const text = await keyValueStore.getItem(PARAMS);
  if (!text) return reportOddity(InteractionType.NewInstallNoReportingParams);
  try {
    const params = JSON.parse(text);
    if (params) {
      reportEvent({ ...params, type: "new_user_create" });
      if (params.previousUserId || params.signedOutUserId)
        await keyValueStore.setItem(isReturningUser, "true");
    } else {
      reportOddity(InteractionType.NewInstallEmptyParams, text);
    }
  } catch {
    reportOddity(InteractionType.NewInstallMalformedParams, text);
  }
  await keyValueStore.removeItem(PARAMS);
  await keyValueStore.removeItem(signedOutUserId);
}
