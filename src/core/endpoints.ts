import { Platform } from "react-native";
import { BUNDLE_IDENTIFIER } from "./build";

// Every address is a setting of the build; without it, the local app server stands in.
const LOCAL_SERVER = process.env.EXPO_PUBLIC_LOCAL_SERVER ?? "http://localhost:4000";
const server = process.env.EXPO_PUBLIC_SERVER_URL ?? LOCAL_SERVER;
const serverIPv4 = process.env.EXPO_PUBLIC_SERVER_IPV4_URL ?? server;
const collector = process.env.EXPO_PUBLIC_METRICS_HOST ?? LOCAL_SERVER;
const countryService = process.env.EXPO_PUBLIC_COUNTRY_SERVICE_URL ?? LOCAL_SERVER;
const gmail = process.env.EXPO_PUBLIC_GMAIL_URL ?? LOCAL_SERVER;
const microsoft = process.env.EXPO_PUBLIC_MICROSOFT_URL ?? LOCAL_SERVER;
const microsoftGraph = process.env.EXPO_PUBLIC_MICROSOFT_GRAPH_URL ?? LOCAL_SERVER;

export const NETWORK_CONSTANTS = {
  TOVO_SERVER: {
    URI: server,
    REST_API: `${server}/api`,
    GRAPHQL: `${server}/graphql`,
    GRAPHQL_IPV4: `${serverIPv4}/graphql`,
    MINIS_GRAPHQL: `${server}/minis/graphql`,
    /** Passes minis' requests on to partners that need a key. */
    MINIS_PROXY: `${server}/minis/proxy`,
  },
  COUNTRY_SERVICE: { GRAPHQL: `${countryService}/graphql` },
  GMAIL_API_URL: `${gmail}/gmail/v1/users/me/messages`,
  MICROSOFT_SIGN_IN: `${microsoft}/common/oauth2/v2.0/authorize`,
  MICROSOFT_TOKEN: `${microsoft}/common/oauth2/v2.0/token`,
  /** The signed-in user's own data, such as their mail. */
  MICROSOFT_GRAPH_ME: `${microsoftGraph}/v1.0/me`,
  BRISKO_WEB_URI: process.env.EXPO_PUBLIC_BRISKO_WEB_URL ?? LOCAL_SERVER,
  OPEN_TELEMETRY_ENDPOINT: `${collector}/v1/metrics`,
  /** Takes the numbers of cards, which go nowhere else. */
  PEMMIC_URL: `${process.env.EXPO_PUBLIC_PEMMIC_URL ?? LOCAL_SERVER}/sessions`,
  QUILLET_COLLECTOR: process.env.EXPO_PUBLIC_QUILLET_URL ?? LOCAL_SERVER,
  EVENT_COLLECTORS: {
    production: process.env.EXPO_PUBLIC_EVENT_COLLECTOR_URL ?? LOCAL_SERVER,
    development: process.env.EXPO_PUBLIC_STAGING_EVENT_COLLECTOR_URL ?? LOCAL_SERVER,
  },
  REQUEST_TIMEOUT_MILLIS: 10_000,
} as const;

/** Where our pictures come from, in any width that is asked for. */
export const CDN_ORIGIN = process.env.EXPO_PUBLIC_CDN_URL ?? server;

export const isFromCorvaneCDN = (url: string | null | undefined): url is string =>
  !!url?.startsWith(CDN_ORIGIN);

/** Of the service through which developers' servers can be reached from outside. */
export const DEVELOPER_TUNNEL_ORIGIN =
  process.env.EXPO_PUBLIC_DEVELOPER_TUNNEL_CDN_URL ?? "https://cdn.tunnel.example";

/** Where the server's logs are searched. */
export const LOG_SEARCH_URL = process.env.EXPO_PUBLIC_LOG_SEARCH_URL ?? `${LOCAL_SERVER}/logs`;

/** The web sites that belong to the app, as addresses without a path. */
export const WEB_SITES = {
  app: process.env.EXPO_PUBLIC_WEB_URL ?? LOCAL_SERVER,
  company: process.env.EXPO_PUBLIC_COMPANY_WEB_URL ?? LOCAL_SERVER,
  developers: process.env.EXPO_PUBLIC_DEVELOPERS_WEB_URL ?? LOCAL_SERVER,
  helpCenter: process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? LOCAL_SERVER,
  privacy: process.env.EXPO_PUBLIC_PRIVACY_WEB_URL ?? LOCAL_SERVER,
} as const;

/** Sites of partners, by their host. */
export const KNOWN_HOSTS = {
  lender: process.env.EXPO_PUBLIC_LENDER_HOST ?? "lender.example",
  merchantHelpCenter: process.env.EXPO_PUBLIC_MERCHANT_HELP_HOST ?? "merchant-help.example",
  payments: process.env.EXPO_PUBLIC_PAYMENTS_HOST ?? "payments.example",
  /** Its links report their own clicks. */
  attributionService: process.env.EXPO_PUBLIC_ATTRIBUTION_HOST ?? "attribution.example",
} as const;

/** Where users take back that their data may be sold for ads. */
export const ADS_OPT_OUT_URL = `${WEB_SITES.privacy}/ads-sharing/opt-out/new`;

const appStorePage = `https://apps.apple.com/app/id${process.env.EXPO_PUBLIC_APP_STORE_ID ?? "0000000000"}`;

/** Pages outside the app that it opens. */
export const EXTERNAL_LINKS = {
  HELP_CENTER: `${WEB_SITES.helpCenter}/tovo/?utm_source=tovo_app&utm_medium=support&hideHeader=true`,
  TOVO_CASH_SUPPORT: `${WEB_SITES.helpCenter}/tovo/tovo-cash?hideHeader=true`,
  TRACK_ORDERS: `${WEB_SITES.helpCenter}/tovo/delivery-tracking/track-orders`,
  CONTACT_SUPPORT_FORM: `${WEB_SITES.app}/help/tovo-app-help-contact?utm_source=tovo_app&utm_medium=support`,
  TOVO_APP_HCA_WEBVIEW: `${WEB_SITES.app}/support-webview`,
  TERMS_OF_SERVICE: `${WEB_SITES.app}/terms-of-service`,
  TOVO_WALLET_PASS_TERMS: `${WEB_SITES.app}/tovo-wallet-pass/terms`,
  LICENSES: `${WEB_SITES.app}/licenses/${Platform.OS === "android" ? "android" : "ios"}`,
  PRIVACY_POLICY: `${WEB_SITES.company}/legal/privacy/app-users`,
  AUP_POLICY: `${WEB_SITES.company}/legal/aup`,
  AUP_POLICY_REPORT: `${WEB_SITES.company}/legal/report-aup-violation`,
  /** Goes on with what is known of the order. */
  REPORT_ORDER_ISSUE: `${WEB_SITES.company}/legal/tools/report-an-issue/order-issue`,
  TOVO_PROMISE: `${WEB_SITES.helpCenter}/tovo/delivery-tracking/tovo-promise`,
  TOVO_MINIS_DOCS: `${WEB_SITES.developers}/docs/api/tovo-minis`,
  APP_STORE_LINK: appStorePage,
  PLAY_STORE_LINK: `https://play.google.com/store/apps/details?id=${BUNDLE_IDENTIFIER}`,
  APP_REVIEW:
    Platform.OS === "android"
      ? `market://details?id=${BUNDLE_IDENTIFIER}`
      : `${appStorePage}?mt=8&action=write-review`,
} as const;
