import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { GeoGateMessage } from "./GeoGateMessage";

interface Props {
  customTitle?: string | null;
  customDescription?: string | null;
  onPress: () => void;
}

/** For who is somewhere else, and may be on the way. */
export function DropGeoGateNotInZone({ customTitle, customDescription, onPress }: Props) {
  const { reportEvent } = useQuillet();
  const texts = "Products.Drops.GeoGate.NotInZone";
  const press = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionGeoGateNotInZonePressRetry,
    });
    onPress();
  };
  return (
    <GeoGateMessage
      title={customTitle || t(`${texts}.Title`)}
      description={customDescription || t(`${texts}.Description`)}
    >
      <Button
        testID="DROP_GEO_GATE_NOT_IN_ZONE_BUTTON"
        variant="secondary"
        size="l"
        text={t(`${texts}.CTA`)}
        onPress={press}
      />
    </GeoGateMessage>
  );
}
