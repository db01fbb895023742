// The addresses of those whom minis work with: each is a setting of the build, and without it the local app server
// stands in. Manifests name them too, and that server reads manifests, so this file imports nothing.
const LOCAL_SERVER = process.env.EXPO_PUBLIC_LOCAL_SERVER ?? "http://localhost:4000";
const server = process.env.EXPO_PUBLIC_SERVER_URL ?? LOCAL_SERVER;
const web = process.env.EXPO_PUBLIC_WEB_URL ?? LOCAL_SERVER;
const company = process.env.EXPO_PUBLIC_COMPANY_WEB_URL ?? LOCAL_SERVER;

export const PARTNERS = {
  bretlow: process.env.EXPO_PUBLIC_BRETLOW_URL ?? `${LOCAL_SERVER}/bretlow`,
  bretlowTest: process.env.EXPO_PUBLIC_BRETLOW_TEST_URL ?? `${LOCAL_SERVER}/bretlow`,
  caldrin: process.env.EXPO_PUBLIC_CALDRIN_URL ?? `${LOCAL_SERVER}/caldrin`,
  /** Finds the colours that suit somebody on a photo. */
  colorAnalyst: `${server}/minis/color_analyst`,
  dovetal: process.env.EXPO_PUBLIC_DOVETAL_URL ?? `${LOCAL_SERVER}/dovetal`,
  ebbick: process.env.EXPO_PUBLIC_EBBICK_URL ?? `${LOCAL_SERVER}/ebbick`,
  /** Runs AI models, as jobs in a queue. Minis reach it through the app's server. */
  fal: process.env.EXPO_PUBLIC_FAL_QUEUE_URL ?? `${LOCAL_SERVER}/fal`,
  /** Has the files that those jobs make. */
  falFiles: process.env.EXPO_PUBLIC_FAL_FILES_URL ?? `${LOCAL_SERVER}/fal-files`,
  /** Has those of some newer models. */
  falNewerFiles: process.env.EXPO_PUBLIC_FAL_NEWER_FILES_URL ?? `${LOCAL_SERVER}/fal-files`,
  gallimo: process.env.EXPO_PUBLIC_GALLIMO_URL ?? `${LOCAL_SERVER}/gallimo`,
  ilvern: process.env.EXPO_PUBLIC_ILVERN_URL ?? `${LOCAL_SERVER}/ilvern`,
  kelvane: process.env.EXPO_PUBLIC_KELVANE_URL ?? `${LOCAL_SERVER}/kelvane`,
  kettrowe: process.env.EXPO_PUBLIC_KETTROWE_URL ?? `${LOCAL_SERVER}/kettrowe`,
  /** Keeps the e-mail lists of brands. Minis reach it through the app's server. */
  klaviyo: process.env.EXPO_PUBLIC_KLAVIYO_URL ?? `${LOCAL_SERVER}/klaviyo`,
  lumverra: `${server}/minis/lumverra`,
  mallesk: process.env.EXPO_PUBLIC_MALLESK_URL ?? `${LOCAL_SERVER}/mallesk`,
  marrowby: process.env.EXPO_PUBLIC_MARROWBY_URL ?? `${LOCAL_SERVER}/marrowby`,
  mux: process.env.EXPO_PUBLIC_MUX_URL ?? `${LOCAL_SERVER}/mux`,
  nimbrel: process.env.EXPO_PUBLIC_NIMBREL_URL ?? `${LOCAL_SERVER}/nimbrel`,
  sarnet: process.env.EXPO_PUBLIC_SARNET_URL ?? `${LOCAL_SERVER}/sarnet`,
  spotifyAccounts: process.env.EXPO_PUBLIC_SPOTIFY_ACCOUNTS_URL ?? `${LOCAL_SERVER}/spotify`,
  spotifyApi: process.env.EXPO_PUBLIC_SPOTIFY_API_URL ?? `${LOCAL_SERVER}/spotify`,
  spotifyImages: process.env.EXPO_PUBLIC_SPOTIFY_IMAGES_URL ?? `${LOCAL_SERVER}/cdn`,
  tavrid: process.env.EXPO_PUBLIC_TAVRID_URL ?? `${LOCAL_SERVER}/tavrid`,
  torvick: process.env.EXPO_PUBLIC_TORVICK_URL ?? `${LOCAL_SERVER}/torvick`,
  /** Has the pictures that users hand over. */
  uploads: process.env.EXPO_PUBLIC_UPLOADS_URL ?? `${server}/uploads`,
  varrow: process.env.EXPO_PUBLIC_VARROW_URL ?? `${LOCAL_SERVER}/varrow`,
  velmora: process.env.EXPO_PUBLIC_VELMORA_URL ?? `${LOCAL_SERVER}/velmora`,
  /** Keeps the boards that users make. */
  vistrel: `${server}/minis/vistrel`,
  wendrix: process.env.EXPO_PUBLIC_WENDRIX_URL ?? `${LOCAL_SERVER}/wendrix`,
  /** The player of live shows. An origin, without a path. */
  yarrowby: process.env.EXPO_PUBLIC_YARROWBY_ORIGIN ?? LOCAL_SERVER,
} as const;

/** The pages that Yarrowby's player may lead to, such as "https://*.yarrowby.example". */
export const YARROWBY_PAGES = process.env.EXPO_PUBLIC_YARROWBY_PAGES ?? PARTNERS.yarrowby;

/** By which Gallimo knows its mini. */
export const GALLIMO_KEY = process.env.EXPO_PUBLIC_GALLIMO_KEY ?? "7ea3d5b0-4c9e-41f8-a2d6-93be07c1f5da";

/** What the domains of stores with the commerce platform end with. */
export const STORE_DOMAIN_ENDING = process.env.EXPO_PUBLIC_STORE_DOMAIN_ENDING ?? ".mycorvane.example";

/** The app's own side, as far as manifests and minis name it. */
export const TOVO = {
  privacyPolicy: `${company}/legal/privacy/app-users`,
  server,
  termsOfService: `${web}/terms-of-service`,
  web,
} as const;

/** The host of each address, once, as `trusted_domains` takes them. */
export const hostsOf = (...addresses: string[]) => [
  ...new Set(addresses.map((address) => address.replace(/^https?:\/\//, "").replace(/[:/].*$/, ""))),
];
