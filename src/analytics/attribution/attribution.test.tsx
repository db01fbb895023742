import { waitFor } from "@testing-library/react-native";
import { Linking, Platform } from "react-native";
import { recentReports } from "@/platform/crashReporter/index.web";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderApp } from "@/testing/renderApp";
import type { AppEvent } from "../events";
import { AttributionListener } from "./AttributionListener";
import { getCepClickId } from "./clickIds";
import { keepAdClicks } from "./keepAdClicks";
import { navigationLinks } from "./navigationLinks";
import { reportStoredAdClicks } from "./storedAdClicks";
import { getTrackingParamsFromUrl } from "./trackingParams";

const appLinkData = (text: string) => `https://t.example/?al_applink_data=${encodeURIComponent(text)}`;

test.each([
  ["tovoapp://cart?utm_id=1&utm_campaign_id=2", { deepLinkPath: "cart", utmCampaignId: "2" }],
  ["https://t.example/cart?utm_id=1&FBCLID=f&epik=", { utmCampaignId: "1", fbclid: "f", epik: undefined }],
  ["https://t.example/?utm_terms=a,b&~tags=x", { utmTerms: ["a", "b"] }],
  ["https://t.example/?~tags=x&~tags=y", { utmTerms: ["x", "y"] }],
  ["https://t.example/?publisher_reze_id=12x", { publisherRezeId: 12 }],
  ["https://t.example/?CAMPAIGN_IDS=c", { metaCampaignIds: undefined }],
  [appLinkData('{"campaign_ids":"c"}'), { metaCampaignIds: "c" }],
  [appLinkData("null"), { metaCampaignIds: undefined }],
  [appLinkData("{oops"), { metaCampaignIds: undefined }],
  ["%%:not a link?utm_source=%E0%A4%A", { deepLinkPath: undefined }],
])("%s tells where it comes from", (url, params) => {
  expect(getTrackingParamsFromUrl(url)).toMatchObject(params);
});

test.each([
  ["ios", { fbclid: "f", gbraid: "g" }, { param: "gbraid", value: "g" }],
  ["ios", { gbraid: "g", metaCampaignIds: "m" }, { param: "metaCampaignIds", type: "AEM_CAMPAIGN_IDS" }],
  ["android", { fbclid: "f", gbraid: "g" }, { param: "fbclid", type: "FBC", value: "f" }],
])("on %s, of %j counts the first that the platform knows", (os, found, click) => {
  expect(getCepClickId(os, found)).toMatchObject(click);
  expect(getCepClickId("web", found)).toBeUndefined();
});

test("stored ad clicks are reported once, with the time of each", async () => {
  const separator = "{{continue_user_activity_ad_click_separator}}";
  const urls = [
    "tovoapp://cart?utm_source=Meta",
    "https://t.example/cart?utm_source=meta",
    "https://t.example/cart?utm_source=email-july&al_applink_data=null",
  ];
  await keyValueStore.setItem("ContinueUserActivityAdClickUrl", urls.join(separator));
  await keyValueStore.setItem("ContinueUserActivityAdClickedAt", ["1000", "2000"].join(separator));
  const reported: AppEvent[] = [];
  const report = (event: AppEvent) => reported.push(event);

  await Promise.all([reportStoredAdClicks("app_launch", report), reportStoredAdClicks("active", report)]);
  expect(reported).toMatchObject([
    { activityTransition: "app_launch", utmSource: "Meta", mobileOpenedUrlAtMs: 1000 },
    { mobileOpenedUrl: urls[2], mobileOpenedUrlAtMs: undefined },
  ]);
  expect(await keyValueStore.getItem("ContinueUserActivityAdClickUrl")).toBe("<processed>");
});

test("an ad click that opens the app, or comes while it runs, is kept until it is reported", async () => {
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue("https://t.example/cart?utm_source=Meta");
  const listening = jest.spyOn(Linking, "addEventListener");
  keepAdClicks();
  const open = listening.mock.lastCall?.[1];
  open?.({ url: "https://t.example/sign-in?token=secret" });
  open?.({
    url: "https://t.example/offers?utm_source=email&buyer_token=secret&email=a%40b.example&fbclid=F",
  });

  const reported: AppEvent[] = [];
  const report = (event: AppEvent) => reported.push(event);
  await reportStoredAdClicks("app_launch", report);
  open?.({ url: "https://t.example/?utm_source=online_store" });
  await reportStoredAdClicks("active", report);
  const mobileOpenedUrlAtMs = expect.any(Number);
  expect(reported).toMatchObject([
    { utmSource: "Meta", mobileOpenedUrlAtMs },
    {
      utmSource: "email",
      mobileOpenedUrl:
        "https://t.example/offers?utm_source=email&buyer_token=[REDACTED]&email=[REDACTED]&fbclid=F",
    },
    { utmSource: "online_store", activityTransition: "active", mobileOpenedUrlAtMs },
  ]);
});

test("the server learns of the campaign and the ad click behind each link, one at a time", async () => {
  Platform.OS = "android";
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue("https://t.example/cart?utm_source=a&fbclid=F");
  let open = (_link: { url: string }) => {};
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, listener) => {
    open = listener;
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
  let launch = (_found: { deepLinkPath: string }) => {};
  navigationLinks.onSessionLaunch = (listener) => {
    launch = listener;
    return () => {};
  };

  let answer = (_value: unknown) => {};
  const network = {
    UserSetAttribution: () => new Promise((resolve) => (answer = resolve)),
    CampaignInteractionAdd: {
      campaignInteractionAdd: { userErrors: [{ code: null, field: null, message: "Too old" }] },
    },
  };
  const { requests } = await renderApp(<AttributionListener />, { network });
  const inputs = () => requests.flatMap(({ sent }) => (sent.input ? [sent.input] : []));
  await waitFor(() => expect(inputs()).toHaveLength(1));
  open({ url: "https://t.example/cart?utm_source=meanwhile" });
  answer({ userSetAttribution: { userErrors: [] } });
  await new Promise(setImmediate);

  open({ url: "https://go.attribution.example/x?utm_source=service" });
  open({ url: "https://t.example/cart" });
  launch({ deepLinkPath: "/cart?utm_campaign=spring" });
  await waitFor(() => expect(inputs()).toHaveLength(2));
  expect(inputs()).toMatchObject([
    { attributionSource: "UNIVERSAL_LINK_UTM", utmSource: "a" },
    { attributionSource: "LINK_SERVICE_UTM", utmCampaign: "spring" },
  ]);
  const clicks = requests.filter(({ name }) => name === "CampaignInteractionAdd");
  expect(clicks.map(({ sent }) => sent)).toEqual([
    { clickIdType: "FBC", clickId: expect.stringMatching(/^fb\.1\.\d{13}\.F$/) },
  ]);
  expect(recentReports.map(({ error }) => error.message)).toContain("Too old");
});
