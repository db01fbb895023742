import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { OffersFeedScreen } from "./OffersFeedScreen";
import { mainQuery } from "./offersFeed";

test.each([
  ["a guest's tells of the advertisement", false, '{"filter_id":"f","ad_token":"t"}'],
  ["a known shopper's doesn't", true, '{"filter_id":"f"}'],
])("of the requests for offers %s", (_, isVerifiedOnboardedUser, args) => {
  const inputs = { isVerifiedOnboardedUser, filterId: "f", adToken: "t", promotedCorvaneRezeCorvaneIds: [] };
  expect(mainQuery(inputs)).toMatchObject({ id: "offers", initialPageSize: 3, pageSize: 5, args });
});

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const filters = ["Shoes", "Hats"].map((displayName) => ({
  __typename: "TovoCashOfferFilter",
  displayName,
  filterId: displayName.toLowerCase(),
}));
const feed = (...titles: string[]) => ({
  feed: {
    __typename: "Feed",
    id: "offers/1",
    errors: [],
    sections: {
      __typename: "FeedSectionConnection",
      pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
      nodes: titles.map((title) => ({
        __typename: "ShelfSection",
        id: title,
        header: { __typename: "SectionGeneralHeader", title },
        itemsInView: 1,
        items: {
          __typename: "ContentNodeConnection",
          nodes: [{ __typename: "OrderTrackerCard", id: title }],
          pageInfo: { __typename: "PageInfo", hasNextPage: false },
        },
      })),
    },
  },
});

function KnownShopper() {
  useSignedInUser("BasicAccount");
  return <OffersFeedScreen />;
}
function Guest() {
  useSignedInUser();
  return <OffersFeedScreen />;
}

async function open(Shopper: typeof Guest, offers: (args: string) => unknown) {
  const app = await renderScreen(<Shopper />, {
    network: {
      TovoCashInfo: { tovoCashInfo: { __typename: "TovoCashInfo", eligibleTovoCashBackRate: 1 } },
      TovoCashExtraInfo: {
        payTovoCashBalance: { __typename: "PayTovoCashBalance", available: usd("12.00") },
        tovoCashExpirations: { __typename: "TovoCashExpirationConnection", nodes: [] },
      },
      TovoAdsFilters: () => (offers("") instanceof Error ? offers("") : { tovoCashOfferFilters: filters }),
      FeedQuery: ({ args }: Record<string, unknown>) => offers(String(args)),
    },
  });
  const asked = () => app.requests.filter(({ name }) => name === "FeedQuery").map(({ sent }) => sent.args);
  return { ...app, asked };
}

afterEach(() => {
  serverFlags.value = undefined;
});

const shoes = '{"filter_id":"shoes"}';
const hats = '{"filter_id":"hats"}';

test("the first filter's offers stand under the user's cash, and another filter's take their place", async () => {
  const { asked } = await open(KnownShopper, (args) => (args === shoes ? feed("Boots") : feed()));
  await screen.findByText("Boots");
  screen.getByText("$12.00");
  // Nothing without a filter before, which would be gone at once.
  expect(new Set(asked())).toEqual(new Set([shoes]));

  await fireEvent.press(screen.getByText("Hats"));
  await screen.findByText("Nothing here right now");
  expect(asked()).toContain(hats);
  await fireEvent.press(screen.getByText("Shoes"));
  await screen.findByText("Boots");
});

test("who has no offers at all reads so, until a reward brings some", async () => {
  let offers = feed();
  await open(KnownShopper, () => offers);
  await screen.findByText("No exclusive offers right now");
  offers = feed("Boots");
  await act(async () => produceEventBusEvent("tovo_cash_collected"));
  await screen.findByText("Boots");
});

test("offers that couldn't be loaded are not called missing, and can be asked for again", async () => {
  let answer: unknown = new Error("Down");
  await open(KnownShopper, () => answer);
  const retry = await screen.findByText("Try again");
  expect(screen.queryByText("No exclusive offers right now")).toBeNull();
  answer = feed("Boots");
  await fireEvent.press(retry);
  await screen.findByText("Boots");
});

test("guests have offers only where the server lets them, and nothing is asked for the others", async () => {
  const { asked, unmount } = await open(Guest, () => feed("Boots"));
  await screen.findByText("No exclusive offers right now");
  await act(async () => produceEventBusEvent("checkout_exited"));
  expect(asked()).toEqual([]);
  await unmount();

  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features: [FeatureFlag.GuestOffers] };
  await open(Guest, () => feed("Boots"));
  await screen.findByText("Boots");
});

test("who comes back after an hour finds what is new", async () => {
  const { asked, cover, comeBack } = await open(KnownShopper, () => feed("Boots"));
  await screen.findByText("Boots");
  const before = asked().length;
  const visit = async () => {
    await cover();
    await comeBack();
  };
  await visit();
  expect(asked()).toHaveLength(before);
  const now = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 61 * 60_000);
  await visit();
  await waitFor(() => expect(asked()).toHaveLength(before + 1));
  now.mockRestore();
});
