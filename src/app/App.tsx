import { useSignal } from "@preact/signals-react";
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { DeveloperTools } from "@/developer/DeveloperTools";
import { OnboardingBrandedTransition } from "@/features/onboarding/overlays/OnboardingBrandedTransition";
import { useEmailVerification } from "@/features/onboarding/useEmailVerification";
import { StorefrontWebViewHost } from "@/features/store/storefront/StorefrontWebViewHost";
import { useBuildApolloClient } from "@/network/client/useBuildApolloClient";
import { FeatureFlagHeaderSetter } from "@/network/flags/FeatureFlagHeaderSetter";
import { useFlagsOnReturn } from "@/network/flags/useFlagsOnReturn";
import { useAuthentication } from "@/network/session/authentication";
import { SignOutHandler } from "@/network/tokens/SignOutHandler";
import { useObservabilityAppStateChanged } from "@/observability/instrumentation/appRoot";
import { observability } from "@/observability/instrumentation/observability";
import { StatusBarHeightInitializer } from "@/shared/components/layout/statusBarHeight";
import { PortalDestination } from "@/shared/components/portal/PortalDestination";
import { OUTER_CONTAINER } from "@/shared/components/portal/portalSignals";
import { AppStatusBar } from "@/shared/components/theme/AppStatusBar";
import { PushTokenRegistrar } from "@/shop/notifications/PushTokenRegistrar";
import { AnalyticsRoot } from "./AnalyticsRoot";
import { AppNavigator } from "./AppNavigator";
import { AppProviders } from "./AppProviders";
import { AppBootOverlay } from "./containers/AppBootOverlay";
import { ContextAwareHitchRateMonitor } from "./containers/ContextAwareHitchRateMonitor";
import { FeaturePreviewBanner } from "./containers/FeaturePreviewBanner";
import { GlobalNavigationListener } from "./containers/GlobalNavigationListener";
import { HomeFeedSheetsDeactivationResetter } from "./containers/HomeFeedSheetsDeactivationResetter";
import { LoggedIn } from "./containers/LoggedIn";
import { PushNotificationConfiguration } from "./containers/PushNotificationConfiguration";
import { PushPermissionStatusChangeReporter } from "./containers/PushPermissionStatusChangeReporter";
import { SessionLaunchContainer } from "./containers/SessionLaunchContainer";
import { UpgradeAppOverlay } from "./containers/UpgradeAppOverlay";
import { UrlNavigationContainer } from "./containers/UrlNavigationContainer";
import { usePatchAndroidBackButtonHandler } from "./containers/usePatchAndroidBackButtonHandler";
import { AnalyticsEventListener } from "./messages/AnalyticsEventListener";
import { GlobalErrorListener } from "./messages/GlobalErrorListener";
import { AnalyticsReporterExperimentsSetter } from "./state/AnalyticsReporterExperimentsSetter";
import { FeatureFlagBugsnagReporter } from "./state/FeatureFlagBugsnagReporter";
import { useDispatchAppDidStartMutation } from "./state/useDispatchAppDidStartMutation";
import { ToastContainer } from "./toasts/ToastContainer";
import { useStartSignals } from "./useStartSignals";

export function App() {
  const client = useBuildApolloClient();
  const navContainer = useSignal<NavigationContainerRef<ParamListBase> | null>(null);
  const holdContainer = useCallback(
    (container: NavigationContainerRef<ParamListBase> | null) => {
      navContainer.value = container;
    },
    [navContainer],
  );
  const [navigationReady, setNavigationReady] = useState(false);
  useStartSignals();
  useDispatchAppDidStartMutation(client);

  return (
    <AppProviders
      client={client}
      navigation={{ ref: holdContainer, onReady: () => setNavigationReady(true) }}
      overlays={<Overlays />}
    >
      <Listeners />
      <AnalyticsRoot>
        <StorefrontWebViewHost>
          <AppNavigator />
        </StorefrontWebViewHost>
      </AnalyticsRoot>
      <SignOutHandler navContainer={navContainer} navigationReady={navigationReady} />
    </AppProviders>
  );
}

/** Draw nothing. They come before the screens, and so hear of everything that these do. */
function Listeners() {
  usePatchAndroidBackButtonHandler();
  useEmailVerification();
  useFlagsOnReturn();
  const { userId } = useAuthentication();
  return (
    <>
      <Measurements />
      <AppStatusBar />
      <StatusBarHeightInitializer />
      <FeatureFlagHeaderSetter />
      <FeatureFlagBugsnagReporter />
      <AnalyticsReporterExperimentsSetter />
      <AnalyticsEventListener />
      <GlobalErrorListener />
      <GlobalNavigationListener />
      <SessionLaunchContainer />
      <UrlNavigationContainer />
      <HomeFeedSheetsDeactivationResetter />
      <PushPermissionStatusChangeReporter />
      <LoggedIn>
        <PushNotificationConfiguration />
        <PushTokenRegistrar key={userId.value} />
      </LoggedIn>
    </>
  );
}

/** The last one lies on top. */
const Overlays = () => (
  <>
    <FeaturePreviewBanner />
    <AppBootOverlay />
    <OnboardingBrandedTransition />
    <UpgradeAppOverlay />
    <PortalDestination name={OUTER_CONTAINER} />
    <ToastContainer />
    <DeveloperTools />
  </>
);

function Measurements() {
  useObservabilityAppStateChanged();
  const [isVerbose] = usePersistedState("observabilityLogsEnabled", { defaultValue: false });
  observability.enable();
  if (isVerbose) observability.verbose();
  return <ContextAwareHitchRateMonitor />;
}
