import { renderHook } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { useFavoritesEventReporting } from "./useFavoritesEventReporting";

type Reports = ReturnType<typeof useFavoritesEventReporting>;

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);

const product = { id: "5", variantId: "gid://corvane/ProductVariant/7", eventData: { brokerId: "gone" } };
const advertised = {
  ...product,
  eventData: {
    brokerId: "7",
    xPos: 1,
    yPos: 0,
    adMetadata: { adType: "TOVO_CASH_OFFER", campaignHandle: "c" },
  },
} as const;

const privacy = (newStatus: string) => ({ listId: "l", listName: "Summer", newStatus });

test.each<[string, (reports: Reports) => void, object]>([
  [
    "a product without a place or a store's number",
    ({ reportFavoriteProductView }) => reportFavoriteProductView({ product }),
    { entityId: "5", variantId: 7, brokerId: 0, xPos: -1, yPos: -1, sectionId: "" },
  ],
  [
    "an advertised product",
    ({ reportFavoriteProductPress }) =>
      reportFavoriteProductPress({ product: advertised, pageType: "favorites_tab" }),
    { brokerId: 7, xPos: 1, yPos: 0, campaignId: "c", campaignType: "boost" },
  ],
  [
    "a list made private",
    ({ reportProductListPrivacyUpdate }) => reportProductListPrivacyUpdate(privacy("PRIVATE")),
    { action: "make_private" },
  ],
  [
    "a list made public",
    ({ reportProductListPrivacyUpdate }) => reportProductListPrivacyUpdate(privacy("PUBLIC")),
    { action: "make_public" },
  ],
  [
    "a list with a newer kind of privacy",
    ({ reportProductListPrivacyUpdate }) => reportProductListPrivacyUpdate(privacy("FRIENDS")),
    { action: undefined, listId: "l" },
  ],
])("reports %s", async (_case, report, event) => {
  reported.mockClear();
  const { result } = await renderHook(() => useFavoritesEventReporting());
  report(result.current);
  expect(reported.mock.calls.map(([sent]) => sent)).toEqual([expect.objectContaining(event)]);
});
