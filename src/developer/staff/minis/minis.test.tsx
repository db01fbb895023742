import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderScreen } from "@/testing/renderScreen";
import { MiniAppEntryPointsScreen } from "./MiniAppEntryPointsScreen";
import { MinisEntryPointPreviewScreen } from "./MinisEntryPointPreviewScreen";

const entryPoint = (name: string, owner: object | null) => ({
  __typename: "MiniLinkEntryPoint",
  location: "STORE_PAGE",
  mini: { __typename: "Mini", id: name, handle: name, name, partnerName: "Ada", miniIcon: null },
  owner,
});
const store = { __typename: "Reze", id: "1", name: "Boots & Co" };

/** The first page has nothing that belongs in the list. */
const page = ({ after }: { after?: string }) => ({
  minisEntryPoints: {
    __typename: "MinisEntryPointConnection",
    nodes: after
      ? [entryPoint("store", store)]
      : [entryPoint("nobody", null), entryPoint("category", { __typename: "ProductTaxonomyNode" })],
    pageInfo: { __typename: "PageInfo", endCursor: "1", hasNextPage: !after },
  },
});

test("the list looks on for what products and stores own, and each filter is set and taken back by itself", async () => {
  const { requests } = await renderScreen(<MiniAppEntryPointsScreen />, {
    network: { StaffEntryPoints: page },
  });
  const asked = () => requests.filter(({ name }) => name === "StaffEntryPoints").map(({ sent }) => sent);
  expect(await screen.findByText("Ada - store")).toBeOnTheScreen();
  expect(screen.queryByText(/Ada - (nobody|category)/)).toBeNull();

  await fireEvent.press(await screen.findByLabelText("filter"));
  await fireEvent.press(await screen.findByText("HOME_FEED"));
  await fireEvent.press(screen.getByText("Type"));
  await fireEvent.press(await screen.findByText("LINK"));
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ locations: ["HOME_FEED"], types: ["LINK"] }));
  await fireEvent.press(screen.getByText("Location"));
  await fireEvent.press(await screen.findByText("HOME_FEED"));
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ locations: [], types: ["LINK"] }));
});

test("a next page that fails is asked for again when the user wants it", async () => {
  let isDown = true;
  await renderScreen(<MiniAppEntryPointsScreen />, {
    network: {
      StaffEntryPoints: (sent: { after?: string }) => (isDown && sent.after ? new Error("down") : page(sent)),
    },
  });
  const retry = await screen.findByTestId("error-view-cta");
  isDown = false;
  await fireEvent.press(retry);
  expect(await screen.findByText("Ada - store")).toBeOnTheScreen();
});

test("a preview asks for the numbers alone, and says when there is nothing", async () => {
  const { requests } = await renderScreen(<MinisEntryPointPreviewScreen />, {
    network: {
      StaffEntryPointPreview: {
        minisPreviewEntryPoints: { __typename: "MinisEntryPointConnection", nodes: [] },
      },
    },
  });
  await fireEvent.changeText(await screen.findByLabelText(/^Input product ID/), "12, shoe, 7");
  await fireEvent.press(screen.getByLabelText("Search"));
  expect(await screen.findByText("No results found for the given product ID(s).")).toBeOnTheScreen();
  const [request] = requests.filter(({ name }) => name === "StaffEntryPointPreview");
  expect(request?.sent).toEqual({ productIds: [12, 7] });
});
