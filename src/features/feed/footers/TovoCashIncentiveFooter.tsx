import { useRef } from "react";
import type { HostInstance } from "react-native";
import type { SectionFooterProps } from "@/features/feed/registry";
import { IncentiveLink } from "./IncentiveLink";

export function TovoCashIncentiveFooter({
  footer: { incentive, action },
}: SectionFooterProps<"TovoCashIncentiveFooter">) {
  const view = useRef<HostInstance>(null);
  return <IncentiveLink incentive={incentive} action={action} viewRef={view} />;
}
