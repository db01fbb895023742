import { ClickIdTypeEnum } from "@app/schema";

type Channel = "TOVO_WEB" | "TOVO_IOS_APP" | "TOVO_ANDROID_APP";

interface ClickIdKind {
  /** Absent for ids that the server takes no reports of. */
  type?: ClickIdTypeEnum;
  channels: readonly Channel[];
}

/** What ad networks add to their links, by parameter. The first that a link has counts. */
const clickIds = {
  fbclid: { type: ClickIdTypeEnum.FBC, channels: ["TOVO_WEB", "TOVO_ANDROID_APP"] },
  metaCampaignIds: { type: ClickIdTypeEnum.AEM_CAMPAIGN_IDS, channels: ["TOVO_IOS_APP"] },
  gclid: { type: ClickIdTypeEnum.GCLID, channels: ["TOVO_WEB", "TOVO_ANDROID_APP"] },
  gbraid: { channels: ["TOVO_IOS_APP"] },
  twclid: { type: ClickIdTypeEnum.TWCLID, channels: ["TOVO_WEB", "TOVO_IOS_APP", "TOVO_ANDROID_APP"] },
  sccid: { type: ClickIdTypeEnum.SCCID, channels: ["TOVO_WEB", "TOVO_IOS_APP", "TOVO_ANDROID_APP"] },
  msclkid: { type: ClickIdTypeEnum.MSCLKID, channels: ["TOVO_WEB", "TOVO_IOS_APP", "TOVO_ANDROID_APP"] },
  epik: { type: ClickIdTypeEnum.EPIK, channels: ["TOVO_WEB", "TOVO_ANDROID_APP"] },
} satisfies Record<string, ClickIdKind>;

type ClickIdParam = keyof typeof clickIds;
export type ClickIds = Partial<Record<ClickIdParam, string>>;

const clickIdsOn = (channel: Channel) =>
  (Object.entries(clickIds) as [ClickIdParam, ClickIdKind][])
    .filter(([, { channels }]) => channels.includes(channel))
    .map(([param, { type }]) => ({ param, type }));

const clickIdsByPlatform: Record<string, ReturnType<typeof clickIdsOn>> = {
  android: clickIdsOn("TOVO_ANDROID_APP"),
  ios: clickIdsOn("TOVO_IOS_APP"),
};

/** The click id that counts on this kind of phone. A browser has none. */
export function getCepClickId(os: string, found: ClickIds) {
  for (const { param, type } of clickIdsByPlatform[os] ?? []) {
    const value = found[param];
    if (value) return { param, type, value };
  }
}
