import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { DropRegistrationCard } from "./DropRegistrationCard";

interface Props {
  rezeName: string;
  /** Registers once more; absent when it is too late for that. */
  onPress?: () => void;
}

/** For whom the store has refused. */
export function DropRegistrationRejected({ rezeName, onPress }: Props) {
  const { reportEvent } = useQuillet();
  const press = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionRegistrationRejectedTryAgain,
    });
    onPress?.();
  };
  return (
    <DropRegistrationCard
      title={t("Products.Drops.RegistrationInfo.Rejected.Title")}
      description={i18nWithReact("Products.Drops.RegistrationInfo.Rejected.Description", {
        rezeName: <Text variant="captionBold">{rezeName}</Text>,
      })}
    >
      {onPress && (
        <Touchable
          testID="DROP_REGISTRATION_REJECTED_BUTTON"
          accessibilityRole="button"
          accessibilityLabel={t("Products.Drops.RegistrationInfo.Rejected.CTA")}
          onPress={press}
        >
          <Text variant="bodySmall" textAlign="center" textDecorationLine="underline">
            {t("Products.Drops.RegistrationInfo.Rejected.CTA")}
          </Text>
        </Touchable>
      )}
    </DropRegistrationCard>
  );
}
