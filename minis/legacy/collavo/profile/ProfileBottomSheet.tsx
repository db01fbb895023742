/*
 * Lists the actions for one board or draft as rows of icon and text. It holds no state and asks
 * for no confirmation: the caller decides through its handlers what is offered and what a press
 * does.
 */
import { type IconName, iconsMap, Text, Touchable } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  onDeletePress: () => void;
  /**
   * Without its handler an optional entry isn't drawn. Deleting is the one action that must be
   * given.
   */
  onSharePress?: () => void;
  onEditPress?: () => void;
  onTogglePrivacyPress?: () => void;
  /**
   * A draft gets "Edit Draft" in first place, where a board has "Share", and loses the privacy
   * entry.
   */
  isDraft?: boolean;
  /**
   * The privacy entry names the state it leads to, not the present one: a private board offers
   * "Public" with the globe.
   */
  isPrivate?: boolean;
}

/** What the user can do with one of their boards. */
export const ProfileBottomSheet = ({
  onDeletePress,
  onSharePress,
  onEditPress,
  onTogglePrivacyPress,
  isDraft = false,
  isPrivate = false,
}: Props) => (
  <View style={styles.column}>
    {isDraft && onEditPress ? (
      <Entry text="Edit Draft" icon="pencil" onPress={onEditPress} />
    ) : (
      onSharePress && <Entry text="Share" icon="share" onPress={onSharePress} />
    )}
    {!isDraft && onTogglePrivacyPress && (
      <Entry
        text={isPrivate ? "Public" : "Private"}
        icon={isPrivate ? "globe" : "lock"}
        onPress={onTogglePrivacyPress}
      />
    )}
    {!isDraft && onEditPress && <Entry text="Edit Board" icon="pencil" onPress={onEditPress} />}
    <Entry
      text={isDraft ? "Delete Draft" : "Delete"}
      icon="delete"
      color={styles.dangerous.color}
      onPress={onDeletePress}
    />
  </View>
);

interface EntryProps {
  text: string;
  icon: IconName;
  color?: string;
  onPress: () => void;
}

function Entry({ text, icon, color = "#111111", onPress }: EntryProps) {
  const Drawing = iconsMap[icon];
  // The same colour goes to icon and text, which is why "Delete" passes the bare value of
  // `styles.dangerous.color` instead of a style.
  return (
    <Touchable accessibilityRole="button" accessibilityLabel={text} onPress={onPress} style={styles.entry}>
      <Drawing width={24} height={24} color={color} />
      <Text variant="buttonLarge" style={{ color }}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { marginHorizontal: 8 },
  entry: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    paddingLeft: 12,
  },
  dangerous: { color: "#c5280c" },
});
