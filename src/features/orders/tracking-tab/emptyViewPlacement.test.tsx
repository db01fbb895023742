import { signal } from "@preact/signals-react";
import { screen } from "@testing-library/react-native";
import { Dimensions, Text } from "react-native";
import { useEmptyViewFeedContext } from "@/features/feed/cards/small/emptyViewContext";
import type { FeedSection } from "@/features/feed/types";
import { renderApp } from "@/testing/renderApp";
import { TrackingEmptyViewFeedProvider } from "./TrackingEmptyViewFeedProvider";

const { height } = Dimensions.get("window");
const Margin = () => (
  <Text>{`margin ${useEmptyViewFeedContext().marginTopStyle.value?.marginTop ?? 0}`}</Text>
);

test.each([
  ["stands alone", ["active_deliveries_empty_state"], 0.2 * height],
  [
    "stands under the offer to connect a mailbox",
    ["connect_account", "active_deliveries_empty_state"],
    0.2 * (height - 140),
  ],
  ["has deliveries below it", ["active_deliveries_empty_state", "deliveries"], 0],
])("where the empty view %s", async (_, ids, margin) => {
  const sections = signal(ids.map((sectionId) => ({ metadata: { sectionId } }) as FeedSection));
  await renderApp(
    <TrackingEmptyViewFeedProvider sections={sections}>
      <Margin />
    </TrackingEmptyViewFeedProvider>,
  );
  screen.getByText(`margin ${margin}`);
});
