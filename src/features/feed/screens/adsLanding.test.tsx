import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

test("who comes back from the page that stood in for a failed landing can try that again", async () => {
  const { navigation, requests } = await renderNavigation(undefined, {
    network: { FeedQuery: new Error("busy") },
  });
  const asked = () => requests.filter(({ name }) => name === "FeedQuery").length;
  const params = { displayType: "product", productId: "1", adToken: "gclid=1" };
  await act(async () =>
    navigation.navigate("App", { screen: "Home", params: { screen: "Ads.Landing", params } }),
  );
  expect(navigation.getCurrentRoute()?.name).toBe("Product.Details");
  await act(async () => navigation.goBack());
  const before = asked();
  await fireEvent.press(screen.getAllByText("Try again").at(-1) as never);
  expect(asked()).toBe(before + 1);
});
