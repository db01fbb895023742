/*
 * Draws the user's photo in a circle, or a neutral figure when there is no address for one, and
 * opens the upload sheet on a press. The address comes from a hook and not straight from the
 * query's data, so that a photo just chosen can show before the server has its own. A thin ring
 * lies over the photo; its colour depends on a staff flag, a stored switch and the app's flavour,
 * and is transparent for everybody else.
 */
import { INTERNAL_FLAVOUR } from "@/core/build";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import type { ColorToken } from "@/core/theme/colors";
import type { AccountsAvatarQuery } from "@/network/session/accountsAvatar.generated";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { type AvatarSize, avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";
import { EmptyAvatar } from "./EmptyAvatar";
import { useUploadAvatarSheet } from "./useUploadAvatarSheet";

interface Props {
  currentUser: AccountsAvatarQuery["currentUser"] | undefined;
  /** The photo can't be changed here. */
  suppressTouchable?: boolean;
  /**
   * A name and no number: avatarSize turns it into points, which the circle and the empty figure
   * need.
   */
  size?: AvatarSize;
}

/** The user's own photo. A press changes it. */
export function AccountAvatar({ currentUser, suppressTouchable = false, size = "m" }: Props) {
  const url = useAvatarUrl({ currentUser });
  const ringColor = useRingColor();
  const { showUploadAvatarSheet } = useUploadAvatarSheet();
  const points = avatarSize[size];
  // Shared by the photo, the ring and the empty figure, so that they cover the same place and the
  // layout doesn't jump when one replaces another.
  const circle = { width: points, height: points, borderRadius: "radius-max" } as const;
  return (
    <ConditionalTouchable
      accessibilityRole="button"
      accessibilityLabel={suppressTouchable ? undefined : t("Account.MainPage.Avatar.ChangePhotoA11yLabel")}
      onPress={
        suppressTouchable ? undefined : () => showUploadAvatarSheet({ hasExistingAvatar: url !== undefined })
      }
    >
      {url ? (
        <Box {...circle} testID="avatar-image">
          <Avatar
            size={size}
            image={createReducedImageFromUrl(url)}
            borderRadius="radius-max"
            backgroundColor="bg-fill-tertiary"
            foregroundColor="text"
          />
          <Box
            {...circle}
            position="absolute"
            top={0}
            left={0}
            zIndex={100}
            borderWidth={2}
            borderColor={ringColor}
            pointerEvents="none"
          />
        </Box>
      ) : (
        <Box {...circle} overflow="hidden" testID="empty-avatar-image">
          <EmptyAvatar size={points} color="bg-fill-fixed-highlight" />
        </Box>
      )}
    </ConditionalTouchable>
  );
}

/**
 * A flavour that isn't listed gives undefined, and so no visible ring.
 */
const flavourColors: Record<string, ColorToken> = {
  Purple: "border-brand",
  Green: "bg-fill-success",
  Gray: "border-input",
};

/** Tells staff which of the apps on their phone this is. */
function useRingColor(): ColorToken {
  // Until the flags are known the user counts as no staff, so the ring can't flash up for others.
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  const [isShown] = usePersistedState("showDebugProfileIcon", { defaultValue: true });
  // All three must hold: for staff with the switch on, Green gives bg-fill-success; with the
  // switch off it gives transparent. The ring's box is drawn either way.
  return (isStaff && isShown && flavourColors[INTERNAL_FLAVOUR]) || "transparent";
}
