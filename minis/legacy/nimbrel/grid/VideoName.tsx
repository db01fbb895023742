import { Box, Icon, Text } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";

/** Lies on the whole picture, so that it can be read on any. */
export const VideoName = ({ title }: { title: string }) => (
  <Box justifyContent="flex-end" style={styles.shade}>
    <Box flexDirection="row" alignItems="center" padding="xxs">
      <Icon name="play" size="xs" color="foregrounds-contrasting" />
      <Text variant="caption" color="foregrounds-contrasting" padding="xxs" flexShrink={1} numberOfLines={3}>
        {title}
      </Text>
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.2)" },
});
