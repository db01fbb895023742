import { fireEvent, screen } from "@testing-library/react-native";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderApp } from "@/testing/renderApp";
import { ResourceActionButton } from "./cards/small/ResourceActionButton";

test("a server link reports its press before it opens, and isn't offered when the app can't open it", async () => {
  const calls: string[] = [];
  urlNavigationFunction.navigate = async ({ url }) => calls.push(url);
  const button = (label: string, url: string) => (
    <ResourceActionButton
      action={{ label, url }}
      buttonType="text"
      pressEvent={() => calls.push("pressed")}
    />
  );
  await renderApp(
    <>
      {button("Offers", "tovoapp://offers")}
      {button("Write to us", "mailto:hello@example.com")}
    </>,
  );
  expect(screen.queryByText("Write to us")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: "Offers" }));
  expect(calls).toEqual(["pressed", "tovoapp://offers"]);
});
