import { Box, Icon, Text } from "@app/minis-legacy-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

/** Lies on the whole picture, darkest below the text: so it can be read on any. */
export const VideoName = ({ title }: { title: string }) => (
  <Box justifyContent="flex-end" style={styles.shade}>
    <LinearGradient colors={["transparent", "rgba(0, 0, 0, 0.5)"]} locations={[0, 0.5]} style={styles.below}>
      <Box flexDirection="row" alignItems="center" padding="xxs">
        <Icon name="play" size="xs" color="foregrounds-contrasting" />
        <Text
          variant="caption"
          color="foregrounds-contrasting"
          padding="xxs"
          flexShrink={1}
          numberOfLines={3}
        >
          {title}
        </Text>
      </Box>
    </LinearGradient>
  </Box>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  below: { paddingTop: 24 },
});
