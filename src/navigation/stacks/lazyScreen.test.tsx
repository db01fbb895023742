import { act, fireEvent, screen } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { Text } from "@/shared/components/text/Text";
import { renderNavigation } from "@/testing/renderNavigation";
import { lazyScreen } from "./lazyScreen.web";
import { registerStackScreens, type StackScreen } from "./registry";

const silence = jest.spyOn(console, "error").mockImplementation(() => {});
afterAll(() => silence.mockRestore());

const Delivery = () => <Text>On its way</Text>;
const Broken = () => {
  throw new Error("broken");
};

/** Draws the app with this screen as the delivery's, and opens it. */
const open = async (getComponent: StackScreen["getComponent"]) => {
  registerStackScreens(screens.map((each) => (each.name === "Delivery" ? { ...each, getComponent } : each)));
  const { navigation } = await renderNavigation();
  await act(async () => navigation.navigate("Delivery"));
  return navigation;
};

test("a screen whose file doesn't come can be tried again, and is there at once from then on", async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue({ Delivery });
  const navigation = await open(lazyScreen(load, "Delivery"));
  expect(screen.queryByText("On its way")).toBeNull();
  // The feed below has no answer either.
  const [tryAgain] = screen.getAllByRole("button", { name: "Try to load this again" }).slice(-1);
  await fireEvent.press(tryAgain as never);
  await screen.findByText("On its way");

  await act(async () => navigation.push("Delivery"));
  expect(screen.getAllByText("On its way", { includeHiddenElements: true })).toHaveLength(2);
  expect(load).toHaveBeenCalledTimes(2);
});

test("a broken screen leaves a way back to the others", async () => {
  const navigation = await open(() => Broken);
  const [back] = screen.getAllByRole("button", { name: "Back" });
  await fireEvent.press(back as never);
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});
