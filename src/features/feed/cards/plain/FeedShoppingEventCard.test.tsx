import { fireEvent, screen } from "@testing-library/react-native";
import { serverFlags } from "@/core/flags/flagState";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderApp } from "@/testing/renderApp";
import { FeedShoppingEventCard } from "./FeedShoppingEventCard";

it("opens the event's page", async () => {
  serverFlags.value = { features: [], experiments: [] } as never;
  const navigate = jest.fn(async () => undefined);
  urlNavigationFunction.navigate = navigate;
  const shoppingEvent = {
    handle: "summer",
    endDate: "2030-07-01T12:00:00Z",
    destinationUrl: "tovoapp://shopping-event?active-event=1",
    texts: { bannerTitle: "Summer sale", expandedBannerSubtitle: "Up to 50% off" },
  };
  await renderApp(<FeedShoppingEventCard item={{ shoppingEvent } as never} width={343} index={2} />);

  expect(screen.getByText("Up to 50% off")).toBeTruthy();
  await fireEvent.press(screen.getByRole("button", { name: "Summer sale shopping event" }));
  expect(navigate).toHaveBeenCalledWith({ url: "tovoapp://shopping-event?active-event=1" });
});
