import { useMinisParams } from "@app/minis-legacy-sdk";
import { MixNMatch } from "./builder/MixNMatch";
import { MixNMatchDataProvider } from "./builder/MixNMatchDataProvider";
import { type OfferRecord, OfferType } from "./offers";

/** Fills the bundle whose card was pressed. Opened from anywhere else it has nothing to show. */
export function App() {
  const { extensionTarget, extraData } = useMinisParams().extensionContext ?? {};
  const isOffer = (extraData as Partial<OfferRecord> | undefined)?.type === OfferType.MIX_N_MATCH;
  if (!isOffer || extensionTarget !== "tovo.product.policies.render-after") return null;
  return (
    <MixNMatchDataProvider>
      <MixNMatch />
    </MixNMatchDataProvider>
  );
}
