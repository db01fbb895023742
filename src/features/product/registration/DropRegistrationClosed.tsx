import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { DropRegistrationCard } from "./DropRegistrationCard";

/** For who comes after the registration has ended. */
export const DropRegistrationClosed = ({ rezeName }: { rezeName: string }) => (
  <DropRegistrationCard
    title={t("Products.Drops.RegistrationInfo.Closed.Title")}
    description={i18nWithReact("Products.Drops.RegistrationInfo.Closed.Description", { reze: rezeName })}
  />
);
