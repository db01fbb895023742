import { useQuery } from "@/network/hooks/useQuery";
import { CSATTovoAppTrackingExperienceDocument } from "./csat.generated";
import { useOrderTrackingCSATVisibility } from "./useOrderTrackingCSATVisibility";

/** Whether the server has chosen the user for the survey. Also who isn't asked now may be among them. */
export function useOrderTrackingCSATSampling({ skip = false } = {}) {
  const { orderTrackingCSATVisibilityStatus } = useOrderTrackingCSATVisibility();
  const { data } = useQuery(CSATTovoAppTrackingExperienceDocument, {
    skip: skip || orderTrackingCSATVisibilityStatus === "loading",
    fetchPolicy: "network-only",
    // Nobody waits for it.
    useDefaultErrorHandling: false,
  });
  const sampled = data?.customerSatisfactionTovoAppTrackingExperience?.userSampledForSurvey;
  const answer = sampled ? "sampled" : "not_sampled";
  return { orderTrackingCSATUserSamplingStatus: skip ? "skipped" : data ? answer : "loading" };
}
