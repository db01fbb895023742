import { MarketingCard } from "@app/minis-legacy-sdk/blocks";
import { mediaUrl } from "./brand";

const storeAsset = { actionText: "Velvique Quiz", image: { url: mediaUrl("quiz") } };

/** Opens the quiz from the brand's store. It stands outside the mini, in the SDK's theme. */
export const StoreBlock = () => <MarketingCard {...storeAsset} iconName="arrow-right" />;
