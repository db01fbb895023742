/*
 * Steps through the headings that belong to the three answers, then a closing one, and moves on to
 * the products by itself. `step` is the one piece of state: a timer raises it, each change starts
 * the next timer, and the last timer navigates. Focus on the page sets it back to the first
 * heading and rewinds the film. Timer and film both stop while the page or the mini isn't in
 * front.
 */
import {
  impact,
  normalizeImageUrl,
  resizeImageUrlForPixelRatio,
  SafeAreaView,
  Text,
  useIsMiniInFront,
  useMinisDimensions,
  Video,
  type VideoHandle,
} from "@app/minis-legacy-sdk";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useAppState } from "../AppStateProvider";
import { AurenzeHeading } from "../AurenzeHeading";
import { BackButton } from "../BackButton";
import { Backdrop } from "../Backdrop";
import { mediaUrl, RESULTS_FILM } from "../brand";
import { LastTransition, TransitionContextByAnswer } from "../questions/content";
import { useAppNavigation } from "../useAppNavigation";
import { useStoreAssets } from "./useStoreAssets";

/** How long each heading stands, in milliseconds. */
const HEADING_TIME = 3000;
/** Where the film begins, in seconds. */
const FILM_START = 3;

/** Says what the answers tell, one after the other, and then opens the products. The film only accompanies it. */
export function ResultsShowcaseScreen() {
  const navigation = useAppNavigation();
  const { userResponses } = useAppState();
  const { width, height } = useMinisDimensions();
  const film = useRef<VideoHandle>(null);
  const [step, setStep] = useState(0);
  // Both hooks sit in an array so that both run on each render. Joined with `&&`, the second would
  // be skipped whenever the first is false, which breaks React's order of hooks.
  const isInFront = [useIsFocused(), useIsMiniInFront()].every(Boolean);
  // The products are known by the time that they show.
  useStoreAssets();

  const answers = [userResponses[1], userResponses[2], userResponses[3]];
  // A question without an answer adds no heading. `LastTransition` is always there, so the list is
  // never empty.
  const headings = [
    ...answers.flatMap((answer) => (answer ? TransitionContextByAnswer[answer.id] : [])),
    LastTransition,
  ];
  const isLast = step >= headings.length - 1;

  // Does nothing until the video is mounted, which is why `onLoad` calls it as well.
  const rewind = useCallback(() => film.current?.seek(FILM_START), []);
  // The callback must keep its identity between renders. A new one each time would run the effect
  // after every step and hold the page at its first heading.
  useFocusEffect(
    useCallback(() => {
      setStep(0);
      rewind();
    }, [rewind]),
  );
  useEffect(() => {
    // Nothing counts down in the background. Coming back to the front gives the current heading
    // its full 3 seconds again.
    if (!isInFront) return;
    const timer = setTimeout(() => {
      if (!isLast) return setStep(step + 1);
      impact("medium");
      navigation.navigate("FinalResults");
    }, HEADING_TIME);
    // Without this a timer begun before the shopper went back would still open the products from
    // another page.
    return () => clearTimeout(timer);
  }, [isInFront, isLast, step, navigation]);

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Backdrop url={mediaUrl("results")} top={-0.05} height={1.2} />
      <Video
        ref={film}
        source={{ uri: resizeImageUrlForPixelRatio(normalizeImageUrl(RESULTS_FILM), width) }}
        paused={!isInFront}
        muted
        repeat
        resizeMode="cover"
        onLoad={rewind}
        style={[styles.film, { top: -0.15 * height, width, height: 1.26 * height }]}
      />
      <View style={styles.veil} />
      <View style={styles.column}>
        <View style={styles.back}>
          <BackButton />
        </View>
        <View style={styles.heading} accessibilityLiveRegion="polite">
          <Text
            variant="subtitleSmall"
            color="opaque-white"
            textAlign="center"
            letterSpacing={2}
            marginTop="xs"
            marginBottom="s"
            maxFontSizeMultiplier={1.25}
            style={styles.label}
          >
            Syncing with your vibes...
          </Text>
          <AurenzeHeading shrunk question={headings[step] ?? LastTransition} />
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: "#000000" },
  film: { position: "absolute", left: 0, pointerEvents: "none" },
  // White texts stand on whatever the film shows.
  veil: { ...StyleSheet.absoluteFill, pointerEvents: "none", backgroundColor: "rgba(56, 2, 40, 0.78)" },
  column: { flex: 1, paddingHorizontal: 20, paddingTop: 8 },
  back: { flex: 0.5 },
  heading: { flex: 1, alignItems: "center" },
  label: { opacity: 0.5 },
});
