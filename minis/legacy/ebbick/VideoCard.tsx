/*
 * Shows one film with its products, which are queried by the film's ids and store. The loader card
 * stands in until they are there. An empty list is reported to the parent, which may then drop the
 * film.
 */
import { FastImageBox, useProducts } from "@app/minis-legacy-sdk";
import { CrossMerchantShoppableVideo, type ShoppableVideo } from "@app/minis-legacy-sdk/templates";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { LoaderCard } from "./LoaderCard";
import { isVideoPortrait } from "./videos";

interface Props {
  item: ShoppableVideo;
  isCurrent: boolean;
  isMuted: boolean;
  onMutePress: () => void;
  /** For all films alike, until the next press. */
  isPaused: boolean;
  onPausedChange: (isPaused: boolean) => void;
  onProductsGone?: () => void;
}

export function VideoCard({
  item,
  isCurrent,
  isMuted,
  onMutePress,
  isPaused,
  onPausedChange,
  onProductsGone,
}: Props) {
  const { products, loading } = useProducts(item.relatedProductsIds, item.rezeId);
  // Undefined products don't count: without an answer no film is reported.
  const isBare = products?.length === 0;
  // Calls the newest callback without making it a dependency, so a new function from the parent
  // doesn't report the same film again.
  const reportBare = useEffectEvent(() => onProductsGone?.());
  useEffect(() => {
    if (isBare) reportBare();
  }, [isBare]);
  // Products already held stay during a reload. If loading ends without any, the film is shown all
  // the same.
  if (!products && loading) return <LoaderCard isMuted={isMuted} onMutePress={onMutePress} />;

  // A portrait film fills the page, cropped if need be; another is shown whole, over its blurred
  // still picture if it has one.
  const isPortrait = isVideoPortrait(item.externalId);
  return (
    <CrossMerchantShoppableVideo
      item={item}
      isPlaying={isCurrent}
      isMuted={isMuted}
      onMutePress={onMutePress}
      film={{
        isPaused,
        onPausedChange,
        resizeMode: isPortrait ? "cover" : "contain",
        backdrop: !isPortrait && item.fallbackImageUrl && (
          <FastImageBox
            source={{ uri: item.fallbackImageUrl }}
            blurRadius={5}
            resizeMode="cover"
            placeholderSpinner={false}
            style={StyleSheet.absoluteFill}
          />
        ),
      }}
    />
  );
}
