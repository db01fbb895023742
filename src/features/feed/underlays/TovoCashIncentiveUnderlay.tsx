import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { IncentiveLink } from "@/features/feed/footers/IncentiveLink";
import type { SectionUnderlay } from "@/features/feed/serverTypes";
import { isRezeSubject } from "@/features/feed/vocabulary/sections";
import { strip } from "./strip";

interface Props {
  underlay: SectionUnderlay<"TovoCashIncentiveUnderlay">;
}

export function TovoCashIncentiveUnderlay({ underlay: { incentive, action } }: Props) {
  const { subject } = useFeedSectionContext().trackingValues;
  const isFeatured = isRezeSubject(subject) && !!subject.reze?.featuredIn?.length;
  return <IncentiveLink incentive={incentive} action={action} isFeatured={isFeatured} style={strip} />;
}
