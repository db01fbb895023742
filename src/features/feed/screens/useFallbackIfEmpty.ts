import { type ReadonlySignal, useSignal, useSignalEffect } from "@preact/signals-react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { adsLandingFallbackNavigation } from "@/navigation/links/ads";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { AdsLandingParams } from "./AdsLandingScreen";

interface FeedResult {
  loading: ReadonlySignal<boolean>;
  sections: ReadonlySignal<readonly unknown[]>;
}

/** Opens the plain product or store page, once, when the landing feed has nothing to show. */
export function useFallbackIfEmpty({ loading, sections }: FeedResult, params: AdsLandingParams) {
  const navigation = useTovoNavigation();
  const hasLeft = useRef(false);
  const isLeaving = useSignal(false);
  useFocusEffect(
    useCallback(() => {
      isLeaving.value = false;
    }, [isLeaving]),
  );
  useSignalEffect(() => {
    if (loading.value || sections.value.length > 0 || hasLeft.current) return;
    const target = adsLandingFallbackNavigation(params);
    if (!target) return;
    hasLeft.current = true;
    isLeaving.value = true;
    navigation.navigate(target.name, target.params);
  });
  return { isLeaving };
}
