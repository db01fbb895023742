export interface ARPreview {
  android: { mode: "ar_preferred"; resizable: boolean };
  /** One model in the two formats: Android's and the iPhone's. */
  urls: { glb: string; usdz: string };
}
