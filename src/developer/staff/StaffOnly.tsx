import type { ReactNode } from "react";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { EmptyState } from "@/shared/components/small-views/EmptyState";

/** Around each of the staff's screens: links and other screens reach them too, where no row leads to them. */
export function StaffOnly({ children }: { children: ReactNode }) {
  if (useHasAccessToStaffScreen()) return children;
  return <EmptyState title="Nothing to see here" description="This page is for Tovo's staff." />;
}
