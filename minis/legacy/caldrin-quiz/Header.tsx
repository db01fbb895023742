import { Box, Icon, Touchable } from "@app/minis-legacy-sdk";
import { useNavigationState } from "@react-navigation/native";
import { StyleSheet } from "react-native";

interface Props {
  goBack: () => void;
  /** Default: on all screens but the mini's first. */
  canGoBack?: boolean;
}

/** Lies on the screen's content. */
export function Header({ goBack, canGoBack }: Props) {
  const isFurther = useNavigationState(({ index }) => index > 0);
  return (
    <Box padding="s" style={styles.bar}>
      {(canGoBack ?? isFurther) && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Navigate back"
          onPress={goBack}
          style={styles.button}
        >
          <Icon name="back" color="foregrounds-contrasting" />
        </Touchable>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 60,
    flexDirection: "row",
    pointerEvents: "box-none",
  },
  button: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.25)",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.15)",
  },
});
