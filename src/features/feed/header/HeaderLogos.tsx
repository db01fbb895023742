import { Platform } from "react-native";
import { SERVER_LOGO_BORDER_RADIUS_MAP, SERVER_LOGO_SIZE_MAP } from "@/features/feed/nodes/serverStyles";
import type { HeaderLogo } from "@/features/feed/serverTypes";
import { type AvatarSize, avatarBorderRadiusMap } from "@/shared/components/avatar/avatarSizes";
import { IncentiveHalo, REQUIRED_PADDING } from "@/shared/components/avatar/IncentiveHalo";
import { StackedAvatars } from "@/shared/components/avatar/StackedAvatars";
import { Box } from "@/shared/components/box/Box";
import { IncentiveStaticHalo } from "./IncentiveStaticHalo";

interface Props {
  logos: readonly HeaderLogo[];
  defaultSize: AvatarSize;
  /** The store gives cash rewards. */
  hasHalo: boolean;
  isFeatured: boolean;
  collapsible: boolean;
}

/** On Android the ring stands still. */
const Halo = Platform.OS === "android" ? IncentiveStaticHalo : IncentiveHalo;

export function HeaderLogos({ logos, defaultSize, hasHalo, isFeatured, collapsible }: Props) {
  // The first logo's hints are meant for all.
  const hints = logos[0]?.logoDisplayHints;
  const size = (hints?.size && SERVER_LOGO_SIZE_MAP[hints.size]) || defaultSize;
  const borderRadius = hints?.borderRadius ? SERVER_LOGO_BORDER_RADIUS_MAP[hints.borderRadius] : undefined;

  const avatars = (
    <StackedAvatars
      avatars={logos.map(({ image }) => ({
        displayName: image?.fallbackText ?? "",
        image: image?.image,
        size,
        borderRadius,
      }))}
    />
  );
  if (!hasHalo) return avatars;
  return (
    <Box paddingVertical={collapsible ? undefined : REQUIRED_PADDING}>
      <Halo borderRadius={borderRadius ?? avatarBorderRadiusMap[size]} isFeatured={isFeatured}>
        {avatars}
      </Halo>
    </Box>
  );
}
