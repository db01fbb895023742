import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { openAppSettings } from "@/platform/location";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { GeoGateMessage } from "./GeoGateMessage";

/** For who keeps their place to themselves. */
export function DropGeoGateLocationDisabled({ onOpenSettings }: { onOpenSettings: () => void }) {
  const { reportEvent } = useQuillet();
  const texts = "Products.Drops.GeoGate.LocationDisabled";
  const press = (open: () => Promise<void>) => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionGeoGateLocationDisabledPressSettings,
    });
    safeFireAndForget(open);
    onOpenSettings();
  };
  return (
    <GeoGateMessage
      title={t(`${texts}.Title`)}
      description={
        <Text>
          {t(`${texts}.Description`)}
          {openAppSettings && (
            <Text>
              {" "}
              <PressableText
                testID="DROP_GEO_GATE_LOCATION_DISABLED_BUTTON"
                variant="caption"
                textDecorationLine="underline"
                onPress={() => openAppSettings && press(openAppSettings)}
              >
                {t(`${texts}.CTA`)}
              </PressableText>
            </Text>
          )}
        </Text>
      }
    />
  );
}
