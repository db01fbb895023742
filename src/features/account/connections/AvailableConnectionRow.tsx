import { useRef } from "react";
import type { HostInstance } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { registerZoomTransitionSource } from "@/navigation/stacks/zoomTransition";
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
  const logo = useRef<HostInstance>(null);
  return (
    <ConnectionRow
      testID="available_connection_row"
      logo={<PartnerLogo handle={handle} logoUrl={logoUrl} />}
      logoRef={logo}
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
        registerZoomTransitionSource(logo);
        onSelect(handle);
      }}
    />
  );
}
