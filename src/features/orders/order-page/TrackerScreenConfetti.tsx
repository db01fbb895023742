import { StyleSheet } from "react-native";
import { Portal } from "@/shared/components/portal/Portal";
import { OUTER_CONTAINER } from "@/shared/components/portal/portalSignals";
import { ConfettiView } from "@/shared/components/small-views/ConfettiView";

/** Lets confetti fall once over the whole app: something has come. */
export const TrackerScreenConfetti = ({ onConfettiFinished }: { onConfettiFinished: () => void }) => (
  <Portal into={OUTER_CONTAINER}>
    <ConfettiView style={StyleSheet.absoluteFill} onComplete={onConfettiFinished} />
  </Portal>
);
