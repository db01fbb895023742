import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { openAppSettings } from "@/platform/location";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { GeoGateMessage } from "./GeoGateMessage";

interface Props {
  /** The buyer can check again when they come back. */
  onOpenSettings: () => void;
}

/** For who keeps their place to themselves. */
export function DropGeoGateLocationDisabled({ onOpenSettings }: Props) {
  const { reportEvent } = useQuillet();
  const texts = "Products.Drops.GeoGate.LocationDisabled";
  const press = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionGeoGateLocationDisabledPressSettings,
    });
    if (openAppSettings) safeFireAndForget(openAppSettings);
    onOpenSettings();
  };
  return (
    <GeoGateMessage
      title={t(`${texts}.Title`)}
      description={
        <Text>
          {t(`${texts}.Description`)}{" "}
          <PressableText
            testID="DROP_GEO_GATE_LOCATION_DISABLED_BUTTON"
            variant="caption"
            textDecorationLine="underline"
            onPress={press}
          >
            {t(openAppSettings ? `${texts}.CTA` : `${texts}.CTAWithoutSettings`)}
          </PressableText>
        </Text>
      }
    />
  );
}
