import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { ConnectionRow, type Tilt } from "./ConnectionRow";
import { clientNameOf, getClientCopy } from "./clientCopy";
import type { AvailableConnection } from "./connectionLists";
import { PartnerLogo } from "./PartnerLogo";

interface Props {
  connection: AvailableConnection;
  tilt: Tilt;
  onSelect: (handle: string) => void;
}

/** A partner that the user can connect. */
export function AvailableConnectionRow({ connection: { handle, logoUrl }, tilt, onSelect }: Props) {
  const { reportEvent } = useQuillet();
  return (
    <ConnectionRow
      testID="available_connection_row"
      logo={<PartnerLogo handle={handle} logoUrl={logoUrl} />}
      tilt={tilt}
      title={clientNameOf(handle)}
      description={getClientCopy(handle)?.description}
      isNew
      onPress={() => {
        reportEvent({
          type: "entity_interaction",
          entityType: EntityType.AccountAvailableConnection,
          entityId: handle,
          interactionType: InteractionType.AccountAvailableConnectionRowClick,
        });
        onSelect(handle);
      }}
    />
  );
}
