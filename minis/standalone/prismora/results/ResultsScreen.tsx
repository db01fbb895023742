/*
 * Shows the user's picture on a palette colour, with the title above it and the controls below.
 * The chosen colour lives in the palette context: the selector writes it, and the picture, the
 * page and the text colour follow. Sharing and the info sheet each hide the controls; sharing also
 * shrinks the picture and puts a progress message in place of the title. The title's measured
 * height goes back into the picture as headroom, so the person starts below the text.
 */
import {
  hideFromAccessibility,
  Spinner,
  Text,
  useMinisDimensions,
  useSafeAreaInsets,
  useSheet,
} from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useMemo, useRef, useState } from "react";
import { type HostInstance, Platform, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { usePaletteContext } from "../PaletteProvider";
import { PillButton } from "../PillButton";
import { ButtonColorsInfo } from "../palettes/ButtonColorsInfo";
import { getColorContent } from "../palettes/content";
import { PaletteSelector } from "../palettes/PaletteSelector";
import { Screen } from "../Screen";
import { miniTheme, textColorOn } from "../theme";
import type { Routes } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { useReportImpression } from "../useReportImpression";
import { ButtonRetry } from "./ButtonRetry";
import { PaletteInfo } from "./PaletteInfo";
import { ResultPicture } from "./ResultPicture";
import { useSharing } from "./useSharing";

/**
 * A new image gives a new key, which unmounts the old instance: its sharing pass is dropped, and
 * its state starts from the defaults. A new paletteId with the same image keeps the instance and
 * just looks up other content.
 */
export const ResultsScreen = ({ route: { params } }: NativeStackScreenProps<Routes, "Results">) => (
  // Another photo's result begins anew.
  <Results key={params.image} {...params} />
);

function Results({ paletteId, image }: Routes["Results"]) {
  const navigation = useAppNavigation();
  const { height } = useMinisDimensions();
  // The Screen is told to leave out the safe area so that the colour reaches the edges, so the
  // title adds the top inset itself.
  const { top } = useSafeAreaInsets();
  // The colour's name is found by comparing this string with each hex in the palette. They must
  // match exactly, or the line under the title stays blank.
  const { backgroundColor, setBackgroundColor } = usePaletteContext();
  const { modalInfo, colorPalettes, info } = useMemo(() => getColorContent(paletteId), [paletteId]);
  // Points at the picture inside the animated wrapper. The scale, the shift and the rounded
  // corners belong to the wrapper.
  const picture = useRef<HostInstance>(null);
  // Zero until the title is first laid out. The title is unmounted while sharing, but its last
  // height stays here, so the person doesn't jump within the picture.
  const [titleHeight, setTitleHeight] = useState(0);
  const { isInfoOpen, handleModalInfo } = useInfoSheet(modalInfo);
  const sharing = useSharing(modalInfo, picture, height);
  const { isSharing } = sharing;
  // The controls are hidden by opacity and stay mounted, so the selector keeps its place instead
  // of starting again at index 0. Opacity alone would still let them be touched and read aloud,
  // which is why pointerEvents and hideFromAccessibility follow the same flag.
  const areControlsVisible = !isSharing && !isInfoOpen;

  const color = textColorOn(backgroundColor);
  // Black text means a bright background: white has brightness 1, above 0.55, so the text and the
  // status bar turn dark. While sharing, the page is black and the bar is light whatever the
  // colour.
  const isLight = color === miniTheme.colors.text.secondary;
  return (
    <Screen
      useSafeArea={false}
      backgroundColor={isSharing ? miniTheme.colors.black : backgroundColor}
      barStyle={isLight && !isSharing ? "dark-content" : "light-content"}
    >
      <Animated.View style={[styles.filling, isSharing && styles.card, sharing.pictureStyle]}>
        <ResultPicture ref={picture} image={image} color={backgroundColor} headroom={titleHeight} />
      </Animated.View>

      {isSharing ? (
        <View style={[styles.progress, { top: height * 0.52 }]}>
          <Text variant="headerBold" color="text-fixed-light" textAlign="center" maxFontSizeMultiplier={1.5}>
            {modalInfo.title}
          </Text>
          <Text color="text-fixed-light" textAlign="center" accessibilityLiveRegion="polite">
            Creating your link…
          </Text>
          <Spinner dark />
          <PillButton label="Cancel" onPress={sharing.cancelSharing} />
        </View>
      ) : (
        <View
          style={[styles.title, { paddingTop: top + 16 }]}
          pointerEvents="none"
          onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}
        >
          <Text
            variant="heroBold"
            textAlign="center"
            accessibilityRole="header"
            maxFontSizeMultiplier={1.5}
            style={{ color }}
          >
            {modalInfo.title}
          </Text>
          <Text variant="bodyTitleLarge" textAlign="center" maxFontSizeMultiplier={1.5} style={{ color }}>
            {colorPalettes.find(({ hex }) => hex === backgroundColor)?.name}
          </Text>
        </View>
      )}

      <Animated.View
        style={[styles.controls, !areControlsVisible && styles.hidden, sharing.controlsStyle]}
        pointerEvents={areControlsVisible ? "box-none" : "none"}
        {...hideFromAccessibility(!areControlsVisible)}
      >
        <PaletteSelector
          data={colorPalettes}
          currentIndex={0}
          handleColorChange={setBackgroundColor}
          handleShare={sharing.handlePressShare}
        />
        <View style={styles.buttons}>
          <ButtonColorsInfo info={info} onPress={handleModalInfo} />
          <ButtonRetry onPress={() => navigation.navigate("Photo")} />
        </View>
      </Animated.View>
    </Screen>
  );
}

/**
 * Opens the palette's sheet and remembers that it is open, so that the screen can hide its
 * controls meanwhile.
 */
function useInfoSheet(palette: ReturnType<typeof getColorContent>["modalInfo"]) {
  const openSheet = useSheet();
  const { height } = useMinisDimensions();
  const reportImpression = useReportImpression();
  const [isInfoOpen, setInfoOpen] = useState(false);

  function handleModalInfo() {
    reportImpression({ subjectType: "more_info_button_tapped", subjectId: "more_info_button_tapped" });
    setInfoOpen(true);
    openSheet(
      (dismiss) => (
        <PaletteInfo
          palette={palette}
          onClose={() => {
            // Reported for the close button alone; onCancel sends no impression.
            reportImpression({
              subjectType: "more_info_button_closed",
              subjectId: "more_info_button_closed",
            });
            dismiss();
          }}
        />
      ),
      {
        backgroundColor: "transparent",
        containerStyle: [styles.sheet, { backgroundColor: palette.backgroundColor }],
        contentsStyle: { height: height * 0.85, maxHeight: height * 0.85 },
        showCloseButton: false,
        swipeToDismiss: Platform.OS === "ios",
        // The one place that clears the flag. Until it runs, the controls stay hidden.
        onCancel: () => setInfoOpen(false),
      },
    );
  }
  return { isInfoOpen, handleModalInfo };
}

/**
 * The controls have no top here, as the animated style from useSharing supplies it. The sheet's
 * two top radii take precedence over its borderRadius of 0, so only the lower corners are square.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  card: { borderRadius: 48, overflow: "hidden" },
  title: { position: "absolute", top: 0, left: 24, right: 24, paddingBottom: 8 },
  progress: { position: "absolute", left: 24, right: 24, gap: 16 },
  controls: { position: "absolute", left: 0, right: 0 },
  hidden: { opacity: 0 },
  buttons: { flexDirection: "row", justifyContent: "center", gap: 12, paddingHorizontal: 24 },
  sheet: {
    marginHorizontal: 0,
    marginBottom: 0,
    paddingVertical: 0,
    borderRadius: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
