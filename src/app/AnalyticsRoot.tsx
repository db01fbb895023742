import type { ReactNode } from "react";
import { PagePerformanceProvider } from "@/observability/pages/PagePerformanceProvider";

/** Stands around the app's screens and reports what is done in them. */
// TODO(buyer events)
export const AnalyticsRoot = ({ children }: { children: ReactNode }) => (
  <PagePerformanceProvider>{children}</PagePerformanceProvider>
);
