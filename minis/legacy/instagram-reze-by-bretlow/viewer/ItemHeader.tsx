/*
 * Lies across the top of a post and says whose it is, with a mute button where a handler for it is
 * given. The name and picture are the store's or, for a repost in a list without store links,
 * those of the account that had it first. A press leads to the store only where `showRezeLink` is
 * set and the store has loaded.
 */
import {
  Box,
  IconButton,
  Text,
  Touchable,
  useSafeAreaInsets,
  useTheme,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { Shade } from "@app/minis-legacy-sdk/templates";
import { StyleSheet } from "react-native";
import type { Item } from "../items/item";
import { Avatar } from "./Avatar";

export interface ItemHeaderProps {
  item: Item;
  /** Null until it has loaded. */
  reze: { id: string; name?: string | null; logoImage?: { url: string } | null } | null;
  /** Else it names the account that had the post first. */
  showRezeLink: boolean;
  /**
   * Chooses the icon alone: the state belongs to the list, which hands the same value to its other
   * pages.
   */
  isMuted: boolean;
  /** Films alone have it. */
  onVolumePress?: () => void;
}

const AVATAR_SIZE = 40;

/** Whose a post is. */
export function ItemHeader({ item, reze, showRezeLink, isMuted, onVolumePress }: ItemHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { navigateToReze } = useTovoActions();
  // All three are needed: a repost without a username goes by the store's name.
  const account = !showRezeLink && item.repost && item.repost_username;
  const name = account ? `@${account}` : reze?.name;
  // `box-none` lets presses beside the name and the button through to the post below, and the top
  // inset keeps both clear of the status bar.
  return (
    <Box pointerEvents="box-none" padding="s" gap="s" style={[styles.row, { paddingTop: top + spacing.s }]}>
      <Shade from="top" />
      <Touchable
        accessibilityRole="button"
        disabled={!showRezeLink || !reze}
        onPress={() => reze && void navigateToReze({ rezeId: reze.id, rezeName: reze.name ?? undefined })}
        style={styles.owner}
      >
        {!!name && (
          <>
            <Avatar size={AVATAR_SIZE} url={account ? item.repost_avatar : reze?.logoImage?.url} />
            <Text
              variant="bodyTitleLarge"
              color="foregrounds-contrasting"
              numberOfLines={1}
              flexShrink={1}
              marginLeft="xs"
            >
              {name}
            </Text>
          </>
        )}
      </Touchable>
      {onVolumePress && (
        <IconButton
          variant="overlay"
          name={isMuted ? "volume-off" : "volume-full"}
          accessibilityLabel="Toggle mute"
          onPress={onVolumePress}
        />
      )}
    </Box>
  );
}

/**
 * `owner` takes the room that is left, which keeps the mute button at the right edge even before a
 * name has loaded.
 */
const styles = StyleSheet.create({
  row: { position: "absolute", top: 0, left: 0, right: 0, flexDirection: "row", alignItems: "center" },
  owner: { flex: 1, flexDirection: "row", alignItems: "center" },
});
