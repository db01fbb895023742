import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useAgent } from "@/shop/agent/agentContext";

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 40;

export const StopButton = ({ onPress, style }: Props) => (
  <Touchable
    feedback="opacity"
    activeOpacity={0.8}
    accessibilityRole="button"
    accessibilityLabel={t("ContextualSearchTabBar.StopGenerating")}
    hitSlop={2}
    onPress={() => onPress()}
  >
    <Box
      alignItems="center"
      justifyContent="center"
      width={SIZE}
      height={SIZE}
      borderRadius="radius-20"
      backgroundColor="bg-fill-secondary"
      style={[styles.shadow, style]}
    >
      <Box width={10} height={10} backgroundColor="text" style={styles.square} />
    </Box>
  </Touchable>
);

/** There while the shopping agent writes its answer. */
export function AgentStopButton() {
  const stop = useAgent().stopAnswer.value;
  return stop ? <StopButton onPress={stop} /> : null;
}

const styles = StyleSheet.create({
  shadow: {
    shadowColor: "rgba(0, 0, 0, 0.2)",
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.15,
    shadowRadius: 8,
    elevation: 4,
  },
  square: { borderRadius: 2 },
});
