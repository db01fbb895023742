/*
 * Draws a row of icon buttons that switch an item's background, move it in the stack or take it
 * off the board. The component keeps no state: icon, label and disabled buttons follow from the
 * item and from canvasItems in the outfit context. A press hands the item's id back to that
 * context, and the next render shows the result.
 */
import { iconsMap, useTovoActions } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import type { CanvasItem } from "../board";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { CustomIconButton } from "./CustomIconButton";

/** What can be done with the product in focus, beside moving it. */
export function ProductTools({ item }: { item: CanvasItem }) {
  const { showErrorToast } = useTovoActions();
  // The order of canvasItems is the stacking order, with the last one uppermost. The ends are
  // found by identity, so the item must be the very object out of this array; a copy would leave
  // both arrows enabled.
  const {
    canvasItems,
    bringItemForward,
    sendItemBackward,
    removeProductFromCanvas,
    toggleProductBackground,
    isRemovingBackground,
  } = useOutfitContext();
  // A removal still under way counts as done, so icon and label change at once. An item whose
  // hasBackground is undefined counts as having its background.
  const isWithoutBackground = item.hasBackground === false || isRemovingBackground(item);
  const Background = iconsMap[isWithoutBackground ? "photo" : "sparkle-single"];
  // A rejected promise ends here as a toast, so the button's handler has nothing left to catch.
  const toggleBackground = () =>
    toggleProductBackground(item.id, isWithoutBackground).catch(
      ({ message }: Error) => void showErrorToast({ message }),
    );
  return (
    <View style={styles.tools}>
      <CustomIconButton
        label={isWithoutBackground ? "Put the background back" : "Remove the background"}
        // Until it is known which picture that is.
        disabled={!item.mediaId}
        onPress={toggleBackground}
      >
        <Background color="#000000" />
      </CustomIconButton>
      <CustomIconButton
        label="Bring forward"
        disabled={item === canvasItems.at(-1)}
        onPress={() => bringItemForward(item.id)}
      >
        <ArrowUp color="#000000" />
      </CustomIconButton>
      <CustomIconButton
        label="Send backward"
        disabled={item === canvasItems[0]}
        onPress={() => sendItemBackward(item.id)}
      >
        <View style={styles.downwards}>
          <ArrowUp color="#000000" />
        </View>
      </CustomIconButton>
      <CustomIconButton label="Remove from the board" onPress={() => removeProductFromCanvas(item.id)}>
        <iconsMap.delete color="#000000" />
      </CustomIconButton>
    </View>
  );
}

/**
 * Serves both directions: the button for sending backward turns it by 180 degrees.
 */
const ArrowUp = iconsMap["arrow-up"];

const styles = StyleSheet.create({
  tools: { flexDirection: "row", justifyContent: "center", gap: 12 },
  downwards: { transform: [{ rotate: "180deg" }] },
});
