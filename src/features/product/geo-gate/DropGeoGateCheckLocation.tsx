import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { GeoGateMessage } from "./GeoGateMessage";

interface Props {
  state: "checkLocation" | "checkingLocation";
  customTitle?: string | null;
  customDescription?: string | null;
  onPress: () => void;
}

/** Asks the buyer to show where they are. */
export function DropGeoGateCheckLocation({ state, customTitle, customDescription, onPress }: Props) {
  const { reportEvent } = useQuillet();
  const texts = "Products.Drops.GeoGate.CheckLocation";
  const isChecking = state === "checkingLocation";
  const press = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionGeoGateCheckLocationPress,
    });
    onPress();
  };
  return (
    <GeoGateMessage
      title={isChecking ? t(`${texts}.TitleChecking`) : customTitle || t(`${texts}.Title`)}
      description={customDescription || t(`${texts}.Description`)}
    >
      <Button
        testID="DROP_GEO_GATE_CHECK_LOCATION_BUTTON"
        variant="secondary"
        size="l"
        text={t(isChecking ? `${texts}.CTAChecking` : `${texts}.CTA`)}
        disabled={isChecking}
        onPress={press}
      />
    </GeoGateMessage>
  );
}
