import { StyleSheet, View } from "react-native";
import { getPortalSignal } from "./portalSignals";

/** Stands above what its content should cover. */
export function PortalDestination({ name }: { name: string }) {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {getPortalSignal(name).value}
    </View>
  );
}
