/*
 * Offers closing, adding a product, changing the board's colour and going on to publishing. Items
 * and colour come from the outfit context, which the rest of the editor shares; draft and boardId
 * only say what the board was opened from. Each press on the bar's own buttons is reported before
 * it navigates, and Next goes on only when the items pass validation.
 */
import { iconsMap, useReportInteraction, useTovoActions } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { useBoardValidation } from "../canvas/useBoardValidation";
import type { Saved } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { ActionButton } from "./ActionButton";
import { ColorPickerButton } from "./ColorPickerButton";
import { CustomIconButton } from "./CustomIconButton";

/** The ways on from the canvas, and what belongs to the whole board. */
export function BottomBar({ draft, boardId }: Saved) {
  const navigation = useAppNavigation();
  const { showErrorToast } = useTovoActions();
  const { canvasItems, selectedColor, setSelectedColor } = useOutfitContext();
  // Worked out with each render, but shown to the user only when Next is pressed.
  const { error } = useBoardValidation(canvasItems);
  const reportInteraction = useReportInteraction();
  const report = (interactionType: string) => reportInteraction({ interactionType });
  return (
    <View style={styles.bar}>
      <ActionButton
        label="Close"
        onPress={() => {
          // A boardId means that a published board is being edited, which is reported under a name
          // of its own.
          report(boardId ? "edit_mode_close_tapped" : "bottom_bar_close_tapped");
          navigation.goBack();
        }}
      />
      <View style={styles.middle}>
        <CustomIconButton
          label="Add a product"
          onPress={() => {
            report("bottom_bar_plus_tapped");
            navigation.navigate("Picker");
          }}
        >
          <iconsMap.add width={24} height={24} color="#000000" />
        </CustomIconButton>
        <ColorPickerButton selectedColor={selectedColor} onColorSelect={setSelectedColor} />
      </View>
      <ActionButton
        label="Next"
        variant="primary"
        onPress={() => {
          // With an error, the press ends in a toast: it is neither reported as a step forward nor
          // does it navigate.
          if (error) {
            void showErrorToast({ message: error });
            return;
          }
          report(boardId ? "edit_mode_next_tapped" : "bottom_bar_post_tapped");
          // Only the board's origin travels in the route; items and colour aren't passed along, as
          // they live in the outfit context.
          navigation.navigate("Publish", { draft, boardId });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    // On small phones it lies over the canvas.
    backgroundColor: "rgba(0, 0, 0, 0.7)",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  middle: { flexDirection: "row", alignItems: "center", gap: 16 },
});
