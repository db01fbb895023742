import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { ScrimGradient } from "@/shared/components/gradient/ScrimGradient";
import { Text } from "@/shared/components/text/Text";
import type { VideoCollectionItemFragment } from "@/shop/minis/entry-points/entryPoints.generated";

interface Props {
  contentCreator: NonNullable<VideoCollectionItemFragment["contentCreator"]>;
}

/** Who made the video, at its top. */
export const ContentCreatorOverlay = ({ contentCreator: { name, avatar } }: Props) => (
  <Box position="absolute" top={0} left={0} right={0} height="40%" pointerEvents="none">
    <ScrimGradient fallbackRange="TopToBottom" />
    <Box flexDirection="row" alignItems="center" gap="space-8" padding="space-8">
      <Avatar
        image={avatar}
        name={name}
        size="s"
        shape="circle"
        backgroundColor="bg-fill-fixed-dusk"
        foregroundColor="text-fixed-light"
        borderColor="text-fixed-light"
      />
      <Text variant="caption" fontSize={13} color="text-fixed-light" flexShrink={1} numberOfLines={1}>
        {name}
      </Text>
    </Box>
  </Box>
);
