/*
 * Shows a dark bubble with a small tip that invites the user to add a photo, until a stored flag
 * says that it was seen. The flag is set by the cross, or by leaving the screen. A press on the
 * text opens the upload sheet and doesn't itself set the flag.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useUploadAvatarSheet } from "./useUploadAvatarSheet";

/**
 * Side of a square that is turned by 45 degrees to make the tip. Half of it stands above the
 * bubble: top is -6 and left is 22 - 6 = 16, so its centre is 22 points from the left edge.
 */
const TIP_SIZE = 12;

/** Stands below the user's place for a photo and says what it is for, during one visit. */
export function AvatarTooltip() {
  // The comparison below is with false itself, so a value that isn't known yet draws nothing.
  const [isSeen, setSeen] = usePersistedState(ASYNC_STORAGE_KEYS.avatarTooltipSeen, { defaultValue: false });
  // Not while the phone is still being asked.
  return isSeen === false ? <Bubble onSeen={() => setSeen(true)} /> : null;
}

/**
 * A component of its own, so that the focus effect exists just while the bubble is shown.
 */
function Bubble({ onSeen }: { onSeen: () => void }) {
  const { showUploadAvatarSheet } = useUploadAvatarSheet();
  const { send } = useActions(() => ({ onSeen }));
  // The effect does nothing on focus: it returns onSeen as its cleanup, which runs on blur and on
  // unmount. After the cross it therefore runs once more and stores the same true. The callback
  // must stay the same between renders, or a mere render would run the cleanup and end the
  // tooltip.
  useFocusEffect(useCallback(() => send.onSeen, [send]));
  return (
    <Box alignSelf="flex-start" marginTop="space-12" testID="avatar-tooltip">
      <Box
        position="absolute"
        top={-TIP_SIZE / 2}
        left={22 - TIP_SIZE / 2}
        width={TIP_SIZE}
        height={TIP_SIZE}
        backgroundColor="bg-fill-inverse"
        style={{ transform: [{ rotate: "45deg" }] }}
      />
      <HStack alignItems="center" borderRadius="radius-12" backgroundColor="bg-fill-inverse">
        <Touchable
          accessibilityRole="button"
          style={{ flexShrink: 1 }}
          onPress={() => showUploadAvatarSheet()}
        >
          <Box paddingVertical="space-12" paddingLeft="space-12">
            <Text variant="caption" color="text-inverse">
              {t("Account.MainPage.Avatar.Tooltip")}
            </Text>
          </Box>
        </Touchable>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t("Account.MainPage.Avatar.CloseTooltipA11yLabel")}
          onPress={onSeen}
        >
          <Box padding="space-12">
            <Icon name="cross" size="s" color="text-inverse" />
          </Box>
        </Touchable>
      </HStack>
    </Box>
  );
}
