import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** What something can lie over. Covered, it is neither read aloud nor reached by the tab key. */
export function CoveredBackground({ isCovered, children }: Props) {
  const ref = useInert(isCovered);
  return (
    <View ref={ref} style={styles.background} {...(isCovered && hideFromAccessibility(true))}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ background: { flex: 1 } });
