/*
 * Draws the top row of a card: the store's logo or name, which opens the store, and the follow
 * button beside it. The follow state and the font size belong to the parent, and presses and text
 * layouts are passed back up to it. Both halves go through CardTouchable, so neither reacts unless
 * the stack is at rest.
 */
import { Image, resizeImageUrlForPixelRatio, Text, type TextProps, useTovoNavigation } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { CardTouchable } from "./CardTouchable";
import { FollowButton } from "./FollowButton";

interface Props {
  rezeName: string;
  rezeId: string;
  /** In place of the name. */
  logoUrl?: string;
  isFollowing: boolean;
  onFollowToggle: () => void;
  /**
   * The parent can lower it after onTextLayout shows that the name was cut. With a logo no name is
   * drawn, so no layout is reported.
   */
  brandNameFontSize: number;
  onTextLayout: TextProps["onTextLayout"];
  isCardActive: boolean;
}

/**
 * Also the least height of the store's area, so a name with a line of 25 points takes as much room
 * as a logo.
 */
const LOGO = 44;

/** Whose product it is, with the way to their store. */
export function ProductHeader({
  rezeName,
  rezeId,
  logoUrl,
  isFollowing,
  onFollowToggle,
  brandNameFontSize,
  onTextLayout,
  isCardActive,
}: Props) {
  const { navigateToReze } = useTovoNavigation();
  // Nobody waits for this promise, so a failure is caught and logged here, else it would be an
  // unhandled rejection.
  const open = () =>
    void navigateToReze({ rezeId, rezeName }).catch((error) => console.log("Failed to open a store:", error));
  return (
    <View style={styles.header}>
      <CardTouchable accessibilityLabel={rezeName} onPress={open} style={styles.store}>
        {logoUrl ? (
          <Image
            source={{ uri: resizeImageUrlForPixelRatio(logoUrl, LOGO) }}
            resizeMode="contain"
            style={styles.logo}
          />
        ) : (
          <Text
            fontSize={brandNameFontSize}
            lineHeight={brandNameFontSize * 1.25}
            fontWeight="bold"
            numberOfLines={1}
            maxFontSizeMultiplier={1.5}
            onTextLayout={onTextLayout}
            style={styles.name}
          >
            {rezeName}
          </Text>
        )}
      </CardTouchable>
      <View style={styles.follow}>
        <FollowButton isActive={isCardActive} isFollowing={isFollowing} onPress={onFollowToggle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", marginBottom: 8 },
  store: { flex: 1, minHeight: LOGO, justifyContent: "center", marginRight: 10, paddingLeft: 8 },
  logo: { width: LOGO, height: LOGO, borderRadius: 4 },
  name: { color: "#000000" },
  follow: { minWidth: 90, alignItems: "flex-end" },
});
