import type { ApolloClient } from "@apollo/client";
import { useSignal } from "@preact/signals-react";
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { memo } from "react";
import { Dimensions, Platform } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { useConst } from "@/core/state/hooks";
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

/** Or nothing would be drawn until the window is measured. A phone that began without one still has to do that. */
const initialMetrics =
  Platform.OS === "web"
    ? { frame: { x: 0, y: 0, ...Dimensions.get("window") }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
    : initialWindowMetrics;

export function App() {
  const client = useBuildApolloClient();
  useStartSignals();
  useDispatchAppDidStartMutation(client);
  return <Contents client={client} />;
}

/** Apart from the settings that make the client: once these are read, all of it would be drawn again. */
const Contents = memo(function Contents({ client }: { client: ApolloClient }) {
  const navContainer = useSignal<NavigationContainerRef<ParamListBase> | null>(null);
  const navigationReady = useSignal(false);
  const navigation = useConst(() => ({
    ref: (container: NavigationContainerRef<ParamListBase> | null) => {
      navContainer.value = container;
    },
    onReady: () => {
      navigationReady.value = true;
    },
  }));

  return (
    <AppProviders
      client={client}
      navigation={navigation}
      initialMetrics={initialMetrics}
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
});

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
