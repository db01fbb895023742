import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";

interface Props {
  enabled: boolean;
  children: ReactNode;
}

/** While enabled, what is in it stays laid out and goes on running, but is not there for the user. */
export function OffscreenRenderer({ enabled, children }: Props) {
  const ref = useInert(enabled);
  return (
    <View
      ref={ref}
      pointerEvents={enabled ? "none" : "auto"}
      style={[styles.page, enabled && styles.offscreen]}
      {...(enabled && hideFromAccessibility(true))}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, offscreen: { opacity: 0 } });
