import { useState } from "react";
import { ScrollView } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { APIError } from "@/core/lib/APIError";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { getAvailabilityChallenge, getGeoGateChallenge } from "@/features/product/drops/challenges";
import type { DropFlowStep } from "@/features/product/drops/dropFlow";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import type { Beacon } from "@/platform/beacons/types";
import type { LocationResult } from "@/platform/location/types";
import { VStack } from "@/shared/components/layout/Stack";
import { useToast } from "@/shared/components/toast/useToast";
import { DropGeoGateCheckLocation } from "./DropGeoGateCheckLocation";
import { DropGeoGateComeBackLater } from "./DropGeoGateComeBackLater";
import { DropGeoGateDebugView } from "./DropGeoGateDebugView";
import { DropGeoGateLocationDisabled } from "./DropGeoGateLocationDisabled";
import { DropGeoGateNotInZone } from "./DropGeoGateNotInZone";
import { type BeaconsToMonitor, findBeacons } from "./findBeacons";
import { getRecentLocation } from "./getRecentLocation";
import { IconContainer } from "./IconContainer";

type View = "checkLocation" | "checkingLocation" | "notInZone" | "locationDisabled" | "comeBackLater";

const icons = {
  checkLocation: "globe",
  checkingLocation: "globe",
  notInZone: "map-pin",
  locationDisabled: "location-arrow",
  comeBackLater: "clock",
} as const;
const motions: Partial<Record<View, "step" | "spin">> = { checkLocation: "step", checkingLocation: "spin" };

interface Props {
  /** Holds the store's own texts, where it has some. */
  displayCustomizations: ProductDropFragment["displayCustomizations"];
  beaconsToMonitor?: BeaconsToMonitor;
  /** Asks the server anew; the page follows its answer. */
  refetchDrop: () => Promise<ProductDropFragment | undefined>;
  onPassChallenge: (step: DropFlowStep) => void;
  onDismiss: () => void;
}

/** Finds out where the buyer is. Whether that is the place of the drop, the server alone decides. */
export function DropGeoGate({
  displayCustomizations,
  beaconsToMonitor,
  refetchDrop,
  onPassChallenge,
  onDismiss,
}: Props) {
  const [view, setView] = useState<View>("checkLocation");
  const [location, setLocation] = useState<LocationResult>();
  const [foundBeacons, setFoundBeacons] = useState<readonly Beacon[]>();
  const { showErrorWithNetworkCheck } = useToast();
  const isOpen = useMountedRef();

  const { send } = useActions(() => ({
    async findView(): Promise<View | "passed"> {
      const place = await getRecentLocation();
      setLocation(place);
      if ("error" in place) return "locationDisabled";
      if (beaconsToMonitor) setFoundBeacons(await findBeacons(beaconsToMonitor));
      const drop = await refetchDrop();
      if (getGeoGateChallenge(drop)?.state === "passed") return "passed";
      const period = getAvailabilityChallenge(drop)?.period ?? "within";
      return period === "within" ? "notInZone" : "comeBackLater";
    },
    async check() {
      setView("checkingLocation");
      try {
        const found = await send.findView();
        // Who has closed the sheet starts over with what the server says.
        if (!isOpen.current) return;
        if (found !== "passed") return setView(found);
        onPassChallenge("geoGate");
        onDismiss();
      } catch (error) {
        bugsnag.warn(error);
        if (!isOpen.current) return;
        setView("checkLocation");
        if (error instanceof APIError) showErrorWithNetworkCheck(t("Products.Drops.GeoGate.LocationFailed"));
        else showErrorWithNetworkCheck();
      }
    },
    startOver: () => setView("checkLocation"),
  }));

  return (
    // A store's own words can be long.
    <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      <VStack
        alignItems="center"
        gap="space-24"
        paddingHorizontal="screen-margin"
        paddingTop="space-8"
        paddingBottom="space-24"
      >
        <IconContainer name={icons[view]} motion={motions[view]} />
        {(view === "checkLocation" || view === "checkingLocation") && (
          <DropGeoGateCheckLocation
            state={view}
            customTitle={displayCustomizations?.checkLocationTitle}
            customDescription={displayCustomizations?.checkLocationDescription}
            onPress={send.check}
          />
        )}
        {view === "notInZone" && (
          <DropGeoGateNotInZone
            customTitle={displayCustomizations?.notInZoneTitle}
            customDescription={displayCustomizations?.notInZoneDescription}
            onPress={send.check}
          />
        )}
        {view === "locationDisabled" && <DropGeoGateLocationDisabled onOpenSettings={send.startOver} />}
        {view === "comeBackLater" && <DropGeoGateComeBackLater />}
        {__DEV__ && (
          <DropGeoGateDebugView
            location={location}
            beaconsToMonitor={beaconsToMonitor}
            foundBeacons={foundBeacons}
          />
        )}
      </VStack>
    </ScrollView>
  );
}
