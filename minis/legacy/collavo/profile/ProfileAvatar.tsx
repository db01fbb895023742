/*
 * Shows a round picture with the name below. A picture address wins, then the first letter of the
 * name, then a generic icon, so the circle is filled even before the profile is known.
 */
import { Image, iconsMap, Text, useTheme } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";

/**
 * The hyphen rules out a JSX tag like `iconsMap.add`, and a tag needs a capital to be taken for a
 * component.
 */
const ProfileUser = iconsMap["profile-user"];

interface Props {
  avatarUrl?: string;
  username?: string;
  /**
   * Diameter of the circle. The initial's type doesn't follow it: that stays at 32.
   */
  size?: number;
}

/** The user's picture, or what stands for it, above their name. */
export function ProfileAvatar({ avatarUrl, username, size = 98 }: Props) {
  const { colors } = useTheme();
  // Spreading the name splits it by code points, so a leading emoji made of a surrogate pair isn't
  // cut in half.
  return (
    <View style={styles.column}>
      <View
        style={[
          styles.circle,
          !avatarUrl && styles.border,
          { width: size, height: size, borderRadius: size / 2 },
        ]}
      >
        {avatarUrl ? (
          <Image source={{ uri: avatarUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : username ? (
          <Text maxFontSizeMultiplier={1.5} style={styles.initial}>
            {[...username][0]?.toUpperCase()}
          </Text>
        ) : (
          <ProfileUser width={size} height={size} color={colors["text-secondary"]} />
        )}
      </View>
      {username && (
        <Text accessibilityRole="header" textAlign="center" style={styles.name}>
          {username}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 8, marginBottom: 24 },
  circle: { overflow: "hidden", alignItems: "center", justifyContent: "center", backgroundColor: "#ffffff" },
  border: { borderWidth: 1, borderColor: "rgba(5, 41, 77, 0.1)" },
  initial: { fontSize: 32, lineHeight: 40, fontWeight: "600", color: "#757575" },
  name: { color: "#ffffff", fontSize: 22, lineHeight: 28, fontWeight: "bold", textTransform: "capitalize" },
});
