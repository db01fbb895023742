import { YARROWBY_API_VERSION } from "../state/constants";

interface PlayerAddress {
  /** Of the partner's player, without a slash at its end. */
  origin: string;
  rezeDomain: string;
  /** A recording instead of the live show. */
  vodId?: string;
}

export const buildPlayerSdkUri = ({ origin, rezeDomain, vodId }: PlayerAddress) =>
  `${origin}/sdk/${YARROWBY_API_VERSION}/reze/${rezeDomain}${vodId ? `/vod/${vodId}` : ""}`;
