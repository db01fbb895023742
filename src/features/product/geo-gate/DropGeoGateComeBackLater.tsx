import { t } from "@/core/i18n/translator";
import { GeoGateMessage } from "./GeoGateMessage";

/** For who has come to the place while the drop sells nothing. */
export const DropGeoGateComeBackLater = () => (
  <GeoGateMessage
    title={t("Products.Drops.GeoGate.ComeBackLater.Title")}
    description={t("Products.Drops.GeoGate.ComeBackLater.Description")}
  />
);
