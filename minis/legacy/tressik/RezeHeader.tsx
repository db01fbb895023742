import { Avatar, Box, Text, Touchable, useReze, useTovoActions } from "@app/minis-legacy-sdk";
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { SkeletonLoader } from "./SkeletonLoader";

/** Lies on the photos and leads to their store. */
export function RezeHeader({ rezeId }: { rezeId: string }) {
  const { reze, loading } = useReze(rezeId);
  const { navigateToReze } = useTovoActions();
  if (!reze) return loading ? <MockRezeHeader /> : null;
  const name = reze.name ?? "";
  return (
    <Box style={styles.header}>
      <Touchable accessibilityRole="button" onPress={() => void navigateToReze({ rezeId, rezeName: name })}>
        <Shade>
          <Avatar size="medium" source={{ uri: reze.logoImage?.url ?? "" }} title={name.slice(0, 1)} />
          <Text color="foregrounds-contrasting" numberOfLines={1} flexShrink={1}>
            {name}
          </Text>
        </Shade>
      </Touchable>
    </Box>
  );
}

export const MockRezeHeader = () => (
  <Box style={styles.header}>
    <Shade>
      <SkeletonLoader width={50} height={50} borderRadius={25} />
      <Box marginLeft="s">
        <SkeletonLoader width={150} height={25} borderRadius={16} />
      </Box>
    </Shade>
  </Box>
);

const Shade = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={["rgba(0, 0, 0, 0.8)", "transparent"]} style={styles.row}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  row: { flexDirection: "row", alignItems: "center", padding: 16 },
});
