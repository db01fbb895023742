import { type ColorToken, Icon, type IconName, Touchable } from "@app/minis-sdk";
import { StyleSheet } from "react-native";
import { colors } from "./look";

interface Props {
  icon: IconName;
  /** Default white. */
  iconColor?: ColorToken;
  accessibilityLabel: string;
  onPress: () => void;
}

/** Stands on photos. */
export const RoundButton = ({ icon, iconColor = "text-fixed-light", ...props }: Props) => (
  <Touchable accessibilityRole="button" hitSlop={4} style={styles.button} {...props}>
    <Icon name={icon} size="s" color={iconColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.glass,
  },
});
