import { addDays } from "date-fns/addDays";
import { startOfToday } from "date-fns/startOfToday";
import { DateSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";

const DAYS_BETWEEN_SURVEYS = 90;

/** Whether the user may be asked again how tracking works for them. */
export function useOrderTrackingCSATVisibility() {
  const [earliestDate, setEarliestDate] = usePersistedState("earliestDateToShowNextCSATSurvey", {
    defaultValue: startOfToday(),
    serializer: DateSerializer,
  });
  return {
    orderTrackingCSATVisibilityStatus: statusOf(earliestDate),
    markCSATSurveyAsVisible: () => setEarliestDate(addDays(startOfToday(), DAYS_BETWEEN_SURVEYS)),
  };
}

function statusOf(earliestDate: Date | undefined) {
  if (!earliestDate) return "loading";
  return Date.now() > earliestDate.getTime() ? "show" : "dont_show";
}
