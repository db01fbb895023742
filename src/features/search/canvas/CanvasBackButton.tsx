import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { BackButton } from "@/shared/components/header/BackButton";

/** Floats over the canvas, where the thumb is. */
export const CanvasBackButton = ({ onPress }: { onPress: () => void }) => (
  <ElevatedBox shadow="s" borderRadius="radius-20" position="absolute" bottom={40} left={20} zIndex={200}>
    <BackButton floating round onPress={onPress} />
  </ElevatedBox>
);
