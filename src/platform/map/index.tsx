import MapView, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { darkMapStyle, lightMapStyle } from "./mapStyles";
import type { PlatformMapProps } from "./types";

const MIDDLE = { x: 0.5, y: 0.5 };

/** A map that fills its parent, with views at places. */
export const PlatformMap = ({
  center,
  span,
  markers,
  isDark,
  isInteractive,
  onSpanChange,
}: PlatformMapProps) => (
  <MapView
    provider={PROVIDER_GOOGLE}
    style={{ flex: 1 }}
    customMapStyle={isDark ? darkMapStyle : lightMapStyle}
    region={{ ...center, latitudeDelta: span, longitudeDelta: span }}
    pitchEnabled={isInteractive}
    rotateEnabled={isInteractive}
    zoomEnabled={isInteractive}
    scrollEnabled={isInteractive}
    toolbarEnabled={false}
    onRegionChange={isInteractive ? ({ longitudeDelta }) => onSpanChange?.(longitudeDelta) : undefined}
  >
    {markers.map(({ id, place, view, width, height, anchor = MIDDLE, onPress, accessibilityLabel }) => (
      <Marker
        key={id}
        coordinate={place}
        anchor={anchor}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        style={{ width, height, alignItems: "center", justifyContent: "center" }}
      >
        {view}
      </Marker>
    ))}
  </MapView>
);
