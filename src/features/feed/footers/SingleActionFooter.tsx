import type { SectionFooterProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { Button } from "@/shared/components/buttons/Button";
import { serverButtonMap } from "@/shared/components/buttons/serverButtonMap";

export function SingleActionFooter({ footer: { action } }: SectionFooterProps<"FeedSingleActionFooter">) {
  const { sectionFooterPressed } = useFeedTracking();
  const feedAction = useFeedAction({ action, reportPressEvent: sectionFooterPressed });
  if (!feedAction?.text) return null;
  return (
    <Button
      size="m"
      variant={serverButtonMap[action?.variant ?? ""] ?? "outlined"}
      text={feedAction.text}
      onPress={() => feedAction.onPress()}
      testID="SECTION_FOOTER_SINGLE_ACTION"
    />
  );
}
