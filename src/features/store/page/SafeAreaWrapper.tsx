import type { ReactNode } from "react";
import { Platform } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";

/** Keeps a store's page above Android's own bar. */
export const SafeAreaWrapper = ({ children }: { children: ReactNode }) =>
  Platform.OS === "android" ? (
    <SafeAreaView edges={["bottom"]} style={{ flex: 1 }}>
      {children}
    </SafeAreaView>
  ) : (
    children
  );
