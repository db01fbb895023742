/*
 * Plays the wait for a palette: a shine runs over the user's photo, the photo fades, the deck
 * draws back and its other cards and the caption appear. Only then does the camera set off. React
 * state plays no part in the motion: shared values carry it, and the camera's callbacks read and
 * write them as worklets. When paletteId arrives, its colour is put into a shared value, which
 * allows the camera to finish; in the last round the cards take on that colour and the end card
 * gets the found face.
 */
import { Deck, Image, Text, useDeckCamera, useSafeAreaInsets } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { getSeasonBackgroundColor } from "../palettes/content";
import { CARD_SIZE, cardStyle, PaletteFace } from "../palettes/PaletteFace";
import { ANIMATIONS, END, HOME, LAYERS, PERSPECTIVE, STOPS, Z_DISTANCE_TO_CARD } from "./cards";

interface Props {
  /** The address of the photo that it begins with. */
  photo: string;
  /** Once it is found, the camera comes to rest at it. */
  paletteId?: string;
  onComplete: () => void;
}

const { CAMERA_MOVE, SHINE_EFFECT, SHINE_EFFECT_FADEOUT, ZOOM_EFFECT, OTHER_CARDS_FADEIN, TEXT_FADEIN } =
  ANIMATIONS;

/**
 * Waits, then eases to the aim; onEnd belongs to the timing, so it comes after both.
 * SHINE_EFFECT_FADEOUT, with a delay of 1000 and a duration of 1000, ends 2000 ms after the start.
 */
const change = (aim: number, { DELAY, DURATION }: { DELAY: number; DURATION: number }, onEnd?: () => void) =>
  withDelay(DELAY, withTiming(aim, { duration: DURATION, easing: Easing.inOut(Easing.quad) }, onEnd));

/** Flies through the palettes while somebody waits for theirs. */
export function Loading({ photo, paletteId, onComplete }: Props) {
  const insets = useSafeAreaInsets();
  const gradientProgress = useSharedValue(0);
  // Starts opaque, so the photo covers the middle of the deck until the shine has passed.
  const imageOpacity = useSharedValue(1);
  const zoomEffect = useSharedValue(1);
  const otherCardsOpacity = useSharedValue(0);
  const textOpacity = useSharedValue(0);
  // Doubles as the sign that the palette is known: canFinish refuses until a colour is in it.
  const selectedColorSeasonBackgroundColor = useSharedValue("");
  /** How far the cards have taken on the season's colour. */
  const found = useSharedValue(0);

  const { camera, start } = useDeckCamera({
    stops: STOPS,
    home: HOME,
    end: END,
    cardSize: CARD_SIZE,
    distanceToCard: Z_DISTANCE_TO_CARD,
    overshoot: CAMERA_MOVE.OVERSHOOT,
    spring: CAMERA_MOVE.SPRING_CONFIG,
    // Reads the shared value and not the paletteId prop, because a worklet keeps the props it
    // captured, while a shared value is current on the UI thread.
    canFinish: () => {
      "worklet";
      return selectedColorSeasonBackgroundColor.value !== "";
    },
    // The caption goes while the colours change, both within 1000 ms.
    onLastRound: () => {
      "worklet";
      textOpacity.value = withTiming(0, { duration: ANIMATIONS.TEXT_FADEOUT.DURATION });
      found.value = withTiming(1, { duration: ANIMATIONS.BACKGROUND_SWITCH_TO_SELECTED_COLOR.DURATION });
    },
    onComplete,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the intro runs once.
  useEffect(() => {
    // All five are started at once, and their delays put them in order: shine from 0, photo's fade
    // from 1000, zoom from 3000, cards and caption from 4000 to 5000 ms.
    gradientProgress.value = change(1, SHINE_EFFECT);
    imageOpacity.value = change(0, SHINE_EFFECT_FADEOUT);
    zoomEffect.value = change(ZOOM_EFFECT.AMOUNT, ZOOM_EFFECT);
    otherCardsOpacity.value = change(1, OTHER_CARDS_FADEIN);
    // The camera starts from the end of the caption's fade, so a changed TEXT_FADEIN also moves
    // the start of the flight.
    textOpacity.value = change(1, TEXT_FADEIN, () => {
      "worklet";
      start();
    });
  }, []);
  // Apart from the intro, since the palette may come at any moment of the flight. The colour is
  // looked up here, on the JS side, and only the result goes to the worklets.
  useEffect(() => {
    if (paletteId) selectedColorSeasonBackgroundColor.value = getSeasonBackgroundColor(paletteId);
  }, [paletteId, selectedColorSeasonBackgroundColor]);

  // The deck reaches 6% beyond each side, so it is 112% of the screen; at the final scale of 0.9
  // that is 100.8%, and no edge shows. A smaller AMOUNT needs wider margins.
  const deckStyle = useAnimatedStyle(() => ({ transform: [{ scale: zoomEffect.value }] }));
  const photoStyle = useAnimatedStyle(() => ({ opacity: imageOpacity.value }));
  // Carries the band across one card: progress 0 puts it at -280, 0.5 at 0 and 1 at 280. The
  // card's hidden overflow cuts it off outside.
  const shineStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (gradientProgress.value * 2 - 1) * CARD_SIZE.width }],
  }));
  // Not used for the HOME card, which is opaque from the start and so is there when the photo
  // fades.
  const othersStyle = useAnimatedStyle(() => ({ opacity: otherCardsOpacity.value }));
  const textStyle = useAnimatedStyle(() => ({ opacity: textOpacity.value }));

  return (
    <View style={styles.filling}>
      <Animated.View style={[styles.deck, deckStyle]}>
        <Deck
          layers={LAYERS}
          camera={camera}
          perspective={PERSPECTIVE}
          renderCard={({ id, palette }) => (
            <Animated.View style={id !== HOME.id && othersStyle}>
              <Card
                palette={palette}
                foundPalette={id === END.id ? paletteId : undefined}
                season={selectedColorSeasonBackgroundColor}
                found={found}
              />
            </Animated.View>
          )}
        />
      </Animated.View>
      <View style={[StyleSheet.absoluteFill, styles.centred]} pointerEvents="none">
        <Animated.View style={[cardStyle, photoStyle]}>
          <Image source={{ uri: photo }} style={StyleSheet.absoluteFill} />
          <Animated.View style={[StyleSheet.absoluteFill, shineStyle]}>
            <LinearGradient
              colors={["#FFFFFF00", "#FFFFFF99", "#FFFFFF00"]}
              start={{ x: 0, y: 0.4 }}
              end={{ x: 1, y: 0.6 }}
              style={styles.filling}
            />
          </Animated.View>
        </Animated.View>
      </View>
      <Animated.View style={[styles.caption, { paddingBottom: insets.bottom + 24 }, textStyle]}>
        <Text
          variant="bodyTitleLarge"
          color="text-fixed-light"
          textAlign="center"
          accessibilityLiveRegion="polite"
          maxFontSizeMultiplier={2}
        >
          Finding your colors…
        </Text>
      </Animated.View>
    </View>
  );
}

interface CardProps {
  /**
   * Decides the card's own colour and face, which it shows until the last round.
   */
  palette: string;
  /** Takes the place of its own one in the end. */
  foundPalette?: string;
  season: SharedValue<string>;
  found: SharedValue<number>;
}

/**
 * Lays two faces over each other and crosses them by found. Cards without a foundPalette lose
 * their face and end as plain areas of the season's colour, so only the end card still shows one.
 */
function Card({ palette, foundPalette, season, found }: CardProps) {
  const own = getSeasonBackgroundColor(palette);
  // At found 0 the ground is the card's own colour, at 0.5 halfway and at 1 the season's. As long
  // as no season colour is in, own stands at both ends, so there are two colours to blend.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(found.value, [0, 1], [own, season.value || own]),
  }));
  const ownFace = useAnimatedStyle(() => ({ opacity: 1 - found.value }));
  // Invisible until found leaves 0, so the face can be mounted as soon as the palette is known
  // without being seen.
  const foundFace = useAnimatedStyle(() => ({ opacity: found.value }));
  return (
    <Animated.View style={[cardStyle, ground]}>
      <Animated.View style={[StyleSheet.absoluteFill, ownFace]}>
        <PaletteFace paletteId={palette} />
      </Animated.View>
      {foundPalette && (
        <Animated.View style={[StyleSheet.absoluteFill, foundFace]}>
          <PaletteFace paletteId={foundPalette} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  // Reaches the screen's sides also when it is smaller.
  deck: { position: "absolute", top: "-6%", bottom: "-6%", left: "-6%", right: "-6%" },
  centred: { alignItems: "center", justifyContent: "center" },
  caption: { position: "absolute", left: 24, right: 24, bottom: 0 },
});
