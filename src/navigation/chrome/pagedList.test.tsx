import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { PageType } from "@/core/currentPage/pageType";
import { Text } from "@/shared/components/text/Text";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderScreen } from "@/testing/renderScreen";
import { PagedListScreen } from "./PagedListScreen";
import { PaginatedGridScreen } from "./PaginatedGridScreen";

/** Whether each further request brings the next page; undefined when something else is on its way. */
let answers: (boolean | undefined)[];

function Orders({ first }: { first: readonly string[] }) {
  const [rows, setRows] = useState(first);
  return (
    <PagedListScreen
      screenName={PageType.OrdersList}
      renderAfterInteraction={false}
      // Another array at each render, as lists that filter their rows have it.
      data={[...rows]}
      renderItem={({ item }) => <Text>{item}</Text>}
      keyExtractor={(row) => row}
      LoadingComponent={<Text>Loading</Text>}
      hasNextPage={rows.length < 2}
      onEndReached={async () => {
        const hasCome = answers.shift();
        if (hasCome) setRows(["Socks", "Boots"]);
        if (hasCome === undefined) setTimeout(() => setRows([...rows]));
        return hasCome;
      }}
    />
  );
}

test("a next page that doesn't come is offered again below the rows, and isn't asked for in a loop", async () => {
  const now = jest.spyOn(Date, "now").mockReturnValue(10_000);
  answers = [false, false, undefined, true];
  await renderScreen(<Orders first={["Socks"]} />);
  const reachEnd = () => fireEvent(screen.getByText("Socks"), "endReached");
  await reachEnd();
  await reachEnd();
  expect(answers).toHaveLength(3);
  now.mockReturnValue(14_000);
  await reachEnd();
  expect(answers).toHaveLength(2);

  now.mockRestore();
  await fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("Boots");
  expect(screen.queryByText("Try again")).toBeNull();
});

test("a list that looks further for its first row says so when that fails", async () => {
  answers = [false, true];
  await renderScreen(<Orders first={[]} />);
  await fireEvent.press(await screen.findByText("Try again"));
  screen.getByText("Boots");
});

const seen: string[] = [];
let setCards: (cards: string[]) => void;
function Cards() {
  const [cards, set] = useState(["Socks"]);
  setCards = set;
  return (
    <PaginatedGridScreen
      screenName={PageType.BuyAgainProducts}
      data={cards}
      loading={false}
      hasNextPage={false}
      onEndReached={async () => undefined}
      renderGridItem={({ item }) => (
        <TrackingPixel id={item} onImpression={() => seen.push(item)}>
          <Text>{item}</Text>
        </TrackingPixel>
      )}
    />
  );
}

test("a card that a grid takes away and brings back counts as seen once", async () => {
  const show = fakeVisibility();
  await renderScreen(<Cards />);
  await screen.findByText("Socks");
  await show(1);
  await act(async () => setCards([]));
  expect(screen.queryByText("Socks")).toBeNull();
  await act(async () => setCards(["Socks"]));
  await show(1);
  expect(seen).toEqual(["Socks"]);
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
});
