import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props {
  beaconsToMonitor?: unknown;
  foundBeacons?: unknown;
  location?: unknown;
}

/** What the server is told, for developers who stand at a gate. */
export const DropGeoGateDebugView = ({ beaconsToMonitor, foundBeacons, location }: Props) => (
  <Box alignSelf="stretch" padding="space-8" borderWidth={1} borderColor="border">
    <Text variant="captionBold" textAlign="right">
      {t("Products.Drops.GeoGate.Debug.Title")}
    </Text>
    <Entry label={t("Products.Drops.GeoGate.Debug.Location")} value={location} />
    <Entry label={t("Products.Drops.GeoGate.Debug.BeaconsToMonitor")} value={beaconsToMonitor} />
    <Entry label={t("Products.Drops.GeoGate.Debug.FoundBeacons")} value={foundBeacons} />
  </Box>
);

const Entry = ({ label, value }: { label: string; value: unknown }) => (
  <Text variant="caption" lineHeight={13}>
    {label}
    {JSON.stringify(value, null, 2)}
  </Text>
);
