/*
 * Decides whether the canvas can be edited yet, and shows the editor, a spinner or a notice with
 * another try. Once there is something to edit, Editor puts it into the outfit context, from which
 * the canvas and its bars read. The bars at the bottom depend on the focus: tools and pictures for
 * a focused product, otherwise the bar for the whole board.
 */
import { IconButton, SafeAreaView, Spinner } from "@app/minis-legacy-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useOutfitContext } from "../canvas/OutfitProvider";
import type { SavedBoard } from "../canvas/records";
import { SaveDraftModal } from "../canvas/SaveDraftModal";
import { useEditableBoard } from "../canvas/useEditableBoard";
import { Notice } from "../Notice";
import type { Routes, Saved } from "../types";
import { BottomBar } from "./BottomBar";
import { Canvas } from "./Canvas";
import { ProductBar } from "./ProductBar";
import { ProductTools } from "./ProductTools";
import { useCanvasControls } from "./useCanvasControls";
import { useLeaveCanvas } from "./useLeaveCanvas";

/** Where boards are made: a new one, a draft, or one that is published already. */
export function CanvasScreen({ route, navigation }: NativeStackScreenProps<Routes, "Canvas">) {
  // Without params it is a new board.
  const { draft, boardId } = route.params ?? {};
  const { editableBoard, loadingBoard, loadBoard } = useEditableBoard(boardId);
  // A draft goes before the loaded board. The last step turns null into undefined, which Editor
  // takes for "nothing saved".
  const savedBoard = draft ?? editableBoard ?? undefined;
  // Only a boardId without a board has to wait. A new board has neither and goes straight to the
  // editor; if loading ends without a board, the notice calls loadBoard again.
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="light-content" />
      {savedBoard || !boardId ? (
        <Editor route={{ draft, boardId }} savedBoard={savedBoard} />
      ) : (
        <>
          <View style={styles.header}>
            <IconButton name="back" variant="overlay" accessibilityLabel="Back" onPress={navigation.goBack} />
          </View>
          <View style={styles.centred}>
            {loadingBoard ? (
              <Spinner size="large" dark />
            ) : (
              <Notice text="This board didn’t load." buttonText="Try again" onPress={loadBoard} />
            )}
          </View>
        </>
      )}
    </SafeAreaView>
  );
}

interface EditorProps {
  route: Saved;
  savedBoard: SavedBoard | undefined;
}

/**
 * Mounted only when the board is there or none is needed, so its effect never opens an empty
 * canvas in place of a board that is still loading.
 */
function Editor({ route, savedBoard }: EditorProps) {
  const { openBoard, setFocusedProduct } = useOutfitContext();
  const { focusedProduct } = useCanvasControls();
  // biome-ignore lint/correctness/useExhaustiveDependencies(openBoard): what was opened once stays on the canvas
  useEffect(() => void openBoard(savedBoard), [savedBoard]);
  // Holds the props of SaveDraftModal, which are spread into it below.
  const prompt = useLeaveCanvas(route, savedBoard);
  // The lower part lies over the canvas and lets touches between its bars through. ProductBar has
  // the product's id as its key, so another focus mounts it afresh instead of reusing the old
  // one's state.
  return (
    <>
      <Canvas />
      <View style={styles.bottom} pointerEvents="box-none">
        {focusedProduct ? (
          <>
            <ProductTools item={focusedProduct} />
            <ProductBar
              key={focusedProduct.id}
              item={focusedProduct}
              onDonePress={() => setFocusedProduct(undefined)}
            />
          </>
        ) : (
          <BottomBar {...route} />
        )}
      </View>
      <SaveDraftModal {...prompt} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000000" },
  header: { flexDirection: "row", paddingHorizontal: 8, paddingVertical: 4 },
  centred: { flex: 1, alignItems: "center", justifyContent: "center" },
  bottom: { position: "absolute", left: 0, right: 0, bottom: 0, gap: 8 },
});
