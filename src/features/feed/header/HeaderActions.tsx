import { IconName as ServerIconName } from "@app/schema";
import { ResourceActionButton } from "@/features/feed/cards/small/ResourceActionButton";
import { useSectionVideoControls } from "@/features/feed/context/useVideoControls";
import type { HeaderAction } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { HStack } from "@/shared/components/layout/Stack";
import { HeaderFollowAction } from "./HeaderFollowAction";
import { HeaderMuteAction } from "./HeaderMuteAction";
import { HeaderOverflowAction } from "./HeaderOverflowAction";

/** The buttons at the end of a section's header. */
export const HeaderActions = ({ actions }: { actions: readonly HeaderAction[] }) => (
  <HStack alignItems="center" justifyContent="space-between" gap="space-8">
    {actions.map((action) => (
      <Action key={action.__typename === "ResourceAction" ? action.url : action.__typename} action={action} />
    ))}
  </HStack>
);

/** Nothing for a kind that the app doesn't know. */
function Action({ action }: { action: HeaderAction }) {
  const { videoMuted, toggleMute } = useSectionVideoControls();
  const { sectionHeaderPressed } = useFeedTracking();
  switch (action.__typename) {
    case "MuteAction":
      return <HeaderMuteAction videoMuted={videoMuted} onToggleMute={toggleMute} />;
    case "RezeFollowAction":
      return <HeaderFollowAction action={action} />;
    case "OverflowAction":
      return <HeaderOverflowAction action={action} />;
    case "ResourceAction":
      return (
        <ResourceActionButton
          action={action}
          buttonType={action.icon ? "icon" : "text"}
          iconName={action.icon ? mapTovoIconToComponentIcon(action.icon) : undefined}
          pressEvent={sectionHeaderPressed}
        />
      );
    default:
      return null;
  }
}

const mapTovoIconToComponentIcon = (icon: ServerIconName) =>
  icon === ServerIconName.CHECKMARK ? "checkmark" : "plus-sign";
