import { Deck, useDeckCamera } from "@app/minis-sdk";
import { useEffect } from "react";
import { Easing, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { useFoundProducts } from "../products/useFoundProducts";
import { flight, places, placesByLayer } from "./cards";
import { ANIMATIONS, CARD, PERSPECTIVE, Z_DISTANCE_TO_CARD } from "./constants";
import { ProductPlaceCard } from "./ProductPlaceCard";

const { ZOOM_EFFECT, OTHER_CARDS_FADEIN, CAMERA_MOVE } = ANIMATIONS;
const easing = Easing.inOut(Easing.quad);

/** The result takes the screen's place as soon as it is there: nobody waits for the camera to come to rest. */
const never = () => {
  "worklet";
  return false;
};

/** A flight through products for the skin, for as long as the screen stands. */
export function CardAnimation() {
  const { products } = useFoundProducts({ query: "beauty", first: places.length });
  const zoomEffect = useSharedValue(1);
  const otherCardsOpacity = useSharedValue(0);
  const { camera, start } = useDeckCamera({
    ...flight,
    cardSize: CARD,
    distanceToCard: Z_DISTANCE_TO_CARD,
    overshoot: CAMERA_MOVE.OVERSHOOT,
    spring: CAMERA_MOVE.SPRING_CONFIG,
    canFinish: never,
    onComplete: () => undefined,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is played once.
  useEffect(() => {
    zoomEffect.value = withDelay(
      ZOOM_EFFECT.DELAY,
      withTiming(ZOOM_EFFECT.AMOUNT, { duration: ZOOM_EFFECT.DURATION, easing }),
    );
    otherCardsOpacity.value = withDelay(
      OTHER_CARDS_FADEIN.DELAY,
      withTiming(1, { duration: OTHER_CARDS_FADEIN.DURATION, easing }, start),
    );
  }, []);

  return (
    <Deck
      layers={placesByLayer}
      camera={camera}
      perspective={PERSPECTIVE}
      renderCard={(place) => (
        <ProductPlaceCard
          place={place}
          product={products?.[places.indexOf(place)]}
          zoomEffect={zoomEffect}
          opacity={place.id === flight.home.id ? undefined : otherCardsOpacity}
        />
      )}
    />
  );
}
