import { type ReactNode, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";
import { Spotlight } from "./Spotlight";
import { SpotlightSheet } from "./SpotlightSheet";
import { SpotlightContext, type SpotlightRequest } from "./spotlightContext";

/** Stands around the app's screens and draws above them the card that was long-pressed, with its actions. */
export function SpotlightProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState<SpotlightRequest>();
  const context = useMemo(() => ({ showSpotlight: (next: SpotlightRequest) => setRequest(next) }), []);
  // An earlier card that has only now returned to its place must not close the one after it.
  const dismiss = () => setRequest((current) => (current === request ? undefined : current));
  const isCovered = Boolean(request?.lifted);

  return (
    <SpotlightContext value={context}>
      <View ref={useInert(isCovered)} style={styles.screens} {...(isCovered && hideFromAccessibility(true))}>
        {children}
      </View>
      {request?.lifted && (
        <Spotlight key={request.id} {...request} lifted={request.lifted} dismiss={dismiss} />
      )}
      {request && !request.lifted && <SpotlightSheet actions={request.actions} dismiss={dismiss} />}
    </SpotlightContext>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
