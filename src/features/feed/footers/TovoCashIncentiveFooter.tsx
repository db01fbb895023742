import type { SectionFooterProps } from "@/features/feed/registry";
import { IncentiveLink } from "./IncentiveLink";

export const TovoCashIncentiveFooter = ({
  footer: { incentive, action },
}: SectionFooterProps<"TovoCashIncentiveFooter">) => <IncentiveLink incentive={incentive} action={action} />;
