import { WEB_SITES } from "@/core/endpoints";
import type { Preset } from "./json/PresetPicker";

/** The name of a screen and its parameters, as `navigate` takes them. */
export type LaunchValue = readonly [name: string, params?: object];

const productId = process.env.EXPO_PUBLIC_SAMPLE_PRODUCT_ID ?? "100101";
const rezeHandle = process.env.EXPO_PUBLIC_SAMPLE_STORE_HANDLE ?? "saltgrass-row";
const webUrl = `${WEB_SITES.app}/products/${productId}`;
const adToken = "staff settings";

export const PRESET_SCREENS = [
  {
    name: "Ads Product Lander",
    value: ["Ads.Landing", { adToken, displayType: "product", productId, webUrl }],
  },
  { name: "Ads Merchant Lander", value: ["Ads.Landing", { adToken, displayType: "merchant", rezeHandle }] },
  { name: "Ads Offers", value: ["Shops.Boosted", {}] },
] as const satisfies readonly Preset<LaunchValue>[];
