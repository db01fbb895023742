import { useModal } from "@app/minis-sdk";
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import type { Artist } from "../types";
import { ArtistStore } from "./ArtistStore";

/** Gives the function that opens an artist's store above everything else. */
export function useArtistStore() {
  const showModal = useModal();
  return useCallback(
    (artist: Artist) => {
      showModal((dismiss) => <ArtistStore artist={artist} onClose={() => dismiss(false)} />, {
        animationType: "none",
        // It has a drag of its own.
        swipeToDismiss: false,
        containerStyle: styles.rootModal,
      });
    },
    [showModal],
  );
}

const styles = StyleSheet.create({ rootModal: { justifyContent: "flex-start" } });
