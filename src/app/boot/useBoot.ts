import { useApolloClient } from "@apollo/client/react";
import { SignInMediumTypeEnum } from "@app/schema";
import { useEffect } from "react";
import { setAttributionFromSessionLaunch } from "@/analytics/attribution/setAttributionFromSessionLaunch";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { isFirstLaunch, isFirstLaunchPending, registerFirstLaunch } from "@/core/firstLaunch";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { readSavedHomeFeed } from "@/features/feed/prefetch";
import { didSmartOnboardingEnded } from "@/features/onboarding/flow/smartOnboardingState";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { useShowRoot } from "@/navigation/useShowRoot";
import { hasOrderSource } from "@/network/session/accounts";
import { CurrentUserDocument, type CurrentUserQuery } from "@/network/session/currentUser.generated";
import { persistUserAuthStatus } from "@/network/session/syncedAuthStatus";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { authStorage } from "@/network/tokens/authStorage";
import { InvalidRefreshTokenError } from "@/network/tokens/errors";
import { SIGN_OUT_ROUTE } from "@/network/tokens/SignOutHandler";
import { emitSignOutSignal } from "@/network/tokens/signOutSignal";
import { profileMarkUserContextReady } from "@/observability/instrumentation/appRoot";
import { keyValueStore } from "@/platform/keyValueStore";
import { loadFonts } from "@/shared/components/theme/fonts";
import { forgetEarlierInstallation, forgetTextsInOtherLanguage } from "./earlierRuns";
import { fetchBootAsset } from "./fetchBootAsset";
import { reportNewUser, storeNewUserReportingParams } from "./newUserReport";
import { getSmartOnboarding } from "./smartOnboarding";
import { useFailedStart } from "./useFailedStart";
import { useGuestSignIn } from "./useGuestSignIn";
import type { usePauseOnLaunch } from "./usePauseOnLaunch";

type User = NonNullable<CurrentUserQuery["currentUser"]>;
interface Options extends Pick<ReturnType<typeof usePauseOnLaunch>, "checkForPause"> {
  /** The user wants this start, after others have failed. */
  isAskedFor: boolean;
}

const isSessionLost = (error: unknown) => error instanceof InvalidRefreshTokenError;

/** Milliseconds that the start gives to decorations. */
const PATIENCE = 1000;

/** What the phone has saved is worth more than a longer wait. */
const LONGEST_WAIT = 5000;

/** For what the user can do without: its failure is reported, and the start goes on. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    if (isSessionLost(error)) throw error;
    bugsnag.warn(error);
  }
}

/** Finds out who uses the app, signs in those whom nobody knows, and brings them to their first screen. */
export function useBoot({ checkForPause, isAskedFor }: Options) {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const signInAsGuest = useGuestSignIn();
  const registerUser = useRegisterUser();
  const { fetchShoppingEvent } = useShoppingEvent();
  const { reportEvent } = useQuillet();
  const handleFailedStart = useFailedStart();

  async function start() {
    // Texts that are drawn earlier would keep the system's font.
    const fonts = attempt(loadFonts);
    await attempt(() => forgetTextsInOtherLanguage(client));
    const [isFirst, isAccountDeleted] = await Promise.all([
      isFirstLaunch(),
      keyValueStore.getItem(ASYNC_STORAGE_KEYS.isAccountDeleted).catch(bugsnag.warn),
    ]);
    // The app was closed before the deleted account's session had ended.
    if (isAccountDeleted) return showRoot(SIGN_OUT_ROUTE);
    const accessToken = await authStorage.get("accessToken").catch((error) => {
      // It may be readable the next time. Only those who have asked to try again begin anew without it.
      if (!isAskedFor) throw error;
      bugsnag.warn(error);
      return null;
    });
    // When this fails there may well be a user, whose tokens a guest's would replace: then the start has failed.
    const { data: known } = accessToken ? await client.query({ query: CurrentUserDocument }) : {};
    const user = known?.currentUser;
    await storeNewUserReportingParams({ isFirst, user, accessToken });

    const isNewInstallation = isFirst && (await isFirstLaunchPending());
    if (isNewInstallation) await attempt(() => forgetEarlierInstallation(client));
    const isKnown = user && !isNewInstallation;
    const showFirstScreen = isKnown ? await startAsUser(user, known.accounts) : await startAsGuest(isFirst);
    await fonts;
    showFirstScreen();
  }

  async function startAsUser(user: User, accounts: CurrentUserQuery["accounts"]) {
    await checkForPause({ userId: user.id });
    const registration = register(user, { skipRegisterUserEvent: true });
    let isLost = false;
    // The start doesn't wait for it once something else has failed, nor for ever.
    registration.catch((error) => {
      isLost = isSessionLost(error);
      if (isLost) emitSignOutSignal();
    });
    // There is time for it while the requests below are on their way.
    setTimeout(() => readSavedHomeFeed(client));
    const registered = Promise.race([registration, sleep(LONGEST_WAIT)]);
    await attempt(() => Promise.all([registered, fetchBootAsset(client, PATIENCE), fetchEventForAWhile()]));

    persistUserAuthStatus(accounts);
    const isOnboarded = (await didSmartOnboardingEnded()) || hasOrderSource(accounts);
    profileMarkUserContextReady();
    return () => {
      // The signal counts for nothing while this screen shows.
      if (isLost) return showRoot(SIGN_OUT_ROUTE);
      if (isOnboarded) showRoot({ name: "App", params: { screen: "Home" } });
      else showOnboarding();
      produceEventBusEvent("user_registered");
    };
  }

  async function startAsGuest(isFirst: boolean) {
    // When it doesn't come, it is asked for again as it opens.
    getSmartOnboarding.fetchFile?.().catch(() => undefined);
    await signInAsGuest(SignInMediumTypeEnum.none);
    const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" });
    const guest = data?.currentUser;
    if (!guest) throw new Error("guest user is not available");
    // Its answer comes while the steps below wait for theirs.
    const event = attempt(fetchEventForAWhile);
    await register(guest, { isFirstLaunch: isFirst });

    await attempt(() => checkForPause({ userId: guest.id, newUser: true }));
    await attempt(() => setAttributionFromSessionLaunch(client));
    if (isFirst) {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.FirstLaunch,
        pageType: PageType.AppBoot,
        isSystemEvent: true,
      });
    }
    await attempt(registerFirstLaunch);
    await attempt(() => reportNewUser(reportEvent));
    profileMarkUserContextReady();
    await event;
    return showOnboarding;
  }

  /** An answer that comes later still brings the event in. */
  const fetchEventForAWhile = () => Promise.race([fetchShoppingEvent(), sleep(PATIENCE)]);

  const register = (
    { id: userId, tovoAccountUuid, email }: User,
    options: Partial<Parameters<typeof registerUser>[0]>,
  ) => registerUser({ userId, tovoAccountUuid, email, ...options });

  const showOnboarding = () =>
    showRoot({ name: "SmartOnboarding", params: { screen: "SmartOnboarding.Start" } });

  const { send } = useActions(() => ({
    async boot() {
      try {
        await start();
      } catch (error) {
        if (isSessionLost(error)) showRoot(SIGN_OUT_ROUTE);
        else handleFailedStart(error);
      }
    },
  }));
  useEffect(() => {
    void send.boot();
  }, [send]);
}
