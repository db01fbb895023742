import type { ReactNode } from "react";
import { AdCollectionConsent } from "@/analytics/ads/AdCollectionConsent";
import { AttributionListener } from "@/analytics/attribution/AttributionListener";
import { ContinueUserActivityAdClick } from "@/analytics/attribution/ContinueUserActivityAdClick";
import { navigationLinks } from "@/analytics/attribution/navigationLinks";
import { ActivityReporting } from "@/analytics/buyerEvents/ActivityReporting";
import { ConsentQueries } from "@/features/account/privacy/ConsentQueries";
import { sessionLaunchUrlParamsSubscriber } from "@/navigation/links/launch/useSessionLaunch";
import { findMatches } from "@/navigation/links/table";
import { useAuthentication } from "@/network/session/authentication";
import { PagePerformanceProvider } from "@/observability/pages/PagePerformanceProvider";
import { handlePageComplete, handlePageInteractive } from "@/observability/pages/reports";
import { LoggedIn } from "./containers/LoggedIn";

Object.assign(navigationLinks, { findMatches, onSessionLaunch: sessionLaunchUrlParamsSubscriber });

/** Stands around the app's screens and reports what is done in them. */
export function AnalyticsRoot({ children }: { children: ReactNode }) {
  const { userId } = useAuthentication();
  return (
    <PagePerformanceProvider onInteractive={handlePageInteractive} onComplete={handlePageComplete}>
      <ActivityReporting />
      <AdCollectionConsent />
      <ContinueUserActivityAdClick />
      <LoggedIn>
        {/* A guest who signs in may become another user, without a sign-out in between. */}
        <ConsentQueries key={userId.value} />
        <AttributionListener />
      </LoggedIn>
      {children}
    </PagePerformanceProvider>
  );
}
