import {
  Button,
  IconButton,
  Text,
  useMinisDimensions,
  useModal,
  useSafeAreaInsets,
  useSheet,
} from "@app/minis-sdk";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatDate } from "../outfits/dates";
import { useOutfits } from "../outfits/OutfitProvider";
import type { Outfit } from "../types";
import { DeleteOutfitSheet } from "./DeleteOutfitSheet";
import { OutfitCarousel } from "./OutfitCarousel";
import { OutfitSharePreview } from "./OutfitSharePreview";

/** Gives the function that opens the outfits one after the other, beginning with that one. */
export function useOutfitViewer() {
  const showModal = useModal();
  const { outfits, deleteOutfit } = useOutfits();
  return (first: Outfit) =>
    showModal((dismissModal) => (
      <OutfitViewer {...{ outfits, first, deleteOutfit }} onClose={() => dismissModal()} />
    ));
}

/** Such as "Wed, September 23, 2026", which fits beside the buttons. */
const shortDate = { weekday: "short", year: "numeric", month: "long", day: "numeric" } as const;

interface Props {
  outfits: readonly Outfit[];
  first: Outfit;
  deleteOutfit: (id: string) => Promise<boolean>;
  onClose: () => void;
}

function OutfitViewer({ outfits: initialOutfits, first, deleteOutfit, onClose }: Props) {
  const { height } = useMinisDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const showSheet = useSheet();
  const [outfits, setOutfits] = useState(initialOutfits);
  /** A second one may be deleted before the first has gone. */
  const latest = useRef(outfits);
  const [currentIndex, setCurrentIndex] = useState(() => initialOutfits.indexOf(first));
  /** What date and buttons leave of the height. */
  const [room, setRoom] = useState<number>();
  const outfit = outfits[Math.min(currentIndex, outfits.length - 1)];

  async function remove(id: string) {
    if (!(await deleteOutfit(id))) return;
    latest.current = latest.current.filter((each) => each.id !== id);
    // The last one is seen until the viewer has left.
    if (latest.current.length) setOutfits(latest.current);
    else onClose();
  }

  function confirmDeletion(shown: Outfit) {
    showSheet(
      (dismissSheet) => <DeleteOutfitSheet outfit={shown} onDelete={remove} onClose={() => dismissSheet()} />,
      { showCloseButton: false, containerStyle: styles.sheet },
    );
  }

  function showShareCard(shown: Outfit & { imageUrl: string }) {
    showSheet((dismissSheet) => <OutfitSharePreview outfit={shown} onClose={() => dismissSheet()} />, {
      showCloseButton: false,
      containerStyle: styles.shareSheet,
    });
  }

  if (!outfit) return null;
  const { imageUrl } = outfit;
  return (
    <View style={[styles.page, { height, paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <IconButton name="close" size="s" accessibilityLabel="Close" onPress={onClose} />
        <Text
          variant="subtitle"
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          maxFontSizeMultiplier={1.3}
          textAlign="center"
          flex={1}
        >
          {formatDate(outfit.date, shortDate)}
        </Text>
        <View style={styles.balance} />
      </View>
      <View style={styles.middle} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        {room && <OutfitCarousel {...{ outfits, currentIndex, setCurrentIndex }} maxHeight={room} />}
      </View>
      <View style={styles.buttons}>
        {imageUrl && (
          <Button
            size="l"
            leftIcon="share-ios"
            text="Share"
            style={styles.button}
            onPress={() => showShareCard({ ...outfit, imageUrl })}
          />
        )}
        <Button
          size="l"
          variant="tertiary"
          leftIcon="delete"
          text="Delete"
          style={styles.button}
          onPress={() => confirmDeletion(outfit)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "#FFFFFF", overflow: "hidden" },
  header: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 64, paddingHorizontal: 16 },
  balance: { width: 36 },
  middle: { flex: 1, justifyContent: "center" },
  // With large text they stand one above the other.
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 12, paddingHorizontal: 20, paddingVertical: 16 },
  button: { flexGrow: 1 },
  sheet: { paddingVertical: 0 },
  shareSheet: { paddingTop: 16, paddingBottom: 0 },
});
