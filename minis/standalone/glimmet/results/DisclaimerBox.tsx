import { Icon, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { looks } from "../look";

const usual =
  "Skincare guidance is informational only. This tool is not intended to diagnose or treat diseases.";

export const DisclaimerBox = ({ message = usual }: { message?: string }) => (
  <View style={styles.box}>
    <Icon name="information" size="xs" color="text-tertiary" style={styles.icon} />
    <Text flex={1} fontSize={13} lineHeight={18} style={looks.soft}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: 8,
    marginHorizontal: 16,
    marginTop: 10,
    marginBottom: 5,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: "rgba(0, 0, 0, 0.03)",
  },
  icon: { top: 2 },
});
