import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { openUrl } from "@/navigation/links/openUrl";
import { log } from "@/observability/metrics";
import { ActionItem } from "./ActionItem";
import type { OrderActionSectionFragment } from "./orderPage.generated";

interface Props {
  section: OrderActionSectionFragment;
  /** Which of the page's rows of this kind it is, from 1. */
  sectionOccurrenceNumber: number;
  testID?: string;
}

/** A row that opens what the server says, such as the order's receipt. */
export function ActionSection({ section: { label, icon, url }, sectionOccurrenceNumber, testID }: Props) {
  const { entityPressed } = useFeedTracking();
  if (!label || !url) return null;
  return (
    <ActionItem
      testID={testID}
      label={label}
      icon={icon}
      skipDivider={sectionOccurrenceNumber === 1}
      onPress={() => {
        entityPressed();
        openUrl({ url }).catch((error) => log(error, { url }));
      }}
    />
  );
}
