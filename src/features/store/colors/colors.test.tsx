import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { cache } from "@/network/cache/cache";
import { renderApp } from "@/testing/renderApp";
import { useStoreScreenColors } from "./context";
import { StoreColorsProvider } from "./StoreColorsProvider";
import { StoreColorThemeFragmentDoc } from "./storeColors.generated";
import { useStoreTheme } from "./useStoreTheme";

let colors: ReturnType<typeof useStoreScreenColors>;
function Probe() {
  colors = useStoreScreenColors();
  return <Text>{useStoreTheme()}</Text>;
}

const bring = (coverDominant: string) =>
  act(async () => {
    cache.writeFragment({
      id: "ColorTheme:color-5",
      fragment: StoreColorThemeFragmentDoc,
      data: { __typename: "ColorTheme", coverDominant, primary: "#ff0000" },
    });
  });
const look = () => [
  colors.adjustedBackgroundColor.value,
  colors.overlayBackgroundColor.value,
  colors.borderStyle.value?.borderWidth,
  screen.queryByText("dark") ? "dark" : "light",
];

test("a store's page takes the merchant's colours when they come, and stays readable on all of them", async () => {
  await renderApp(
    <StoreColorsProvider rezeId="5">
      <Probe />
    </StoreColorsProvider>,
  );
  expect(colors.background.value).toBeUndefined();
  expect(look().slice(1)).toEqual(["bg-overlay-fixed-dark-10", 1, "light"]);
  await bring("#000000");
  await waitFor(() => expect(look()).toEqual(["#262626", "bg-overlay-fixed-light-10", undefined, "dark"]));
  await bring("#ffffff");
  await waitFor(() => expect(look()).toEqual(["#ffffff", "bg-overlay-fixed-dark-10", 1, "light"]));
  // Most tests of a colour count it as dark, and white text would vanish on it.
  await bring("#b6b6fb");
  await waitFor(() => expect(look()).toEqual(["#ddddfd", "bg-overlay-fixed-light-10", undefined, "light"]));
  await bring("");
  await waitFor(() => expect(colors.background.value).toBe("#ff0000"));
});
