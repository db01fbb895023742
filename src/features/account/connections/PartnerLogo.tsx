import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { ClientLogo } from "./ClientLogo";
import { getClientCopy } from "./clientCopy";

interface Props {
  handle: string;
  logoUrl?: string | null;
}

/** Fills its frame with the app's own drawing, or with the partner's picture. */
export function PartnerLogo({ handle, logoUrl }: Props) {
  const copy = getClientCopy(handle);
  if (copy) return <ClientLogo clientName={copy.clientName} />;
  return logoUrl ? <FastImageBox source={{ uri: logoUrl }} width="100%" height="100%" /> : null;
}
