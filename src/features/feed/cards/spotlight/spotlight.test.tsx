import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { SpotlightTouchable, type SpotlightTouchableProps } from "./SpotlightTouchable";
import { type SpotlightRequest, useSpotlight } from "./spotlightContext";

const share = { icon: "native-share", text: "Share", onPress: jest.fn() } as const;
const hide = { icon: "thumbs-down", text: "Hide", onPress: jest.fn() } as const;

const renderCard = (props: Partial<SpotlightTouchableProps>) =>
  renderApp(
    <SpotlightTouchable id="1" componentType="PRODUCT" triggerSpotlight actions={[share, hide]} {...props}>
      {null}
      <Text>Blue shoes</Text>
      <Text>Sale</Text>
    </SpotlightTouchable>,
  );

test("a card that can't be measured offers its actions in a sheet", async () => {
  const onLongPress = jest.fn();
  await renderCard({ onLongPress });
  await fireEvent(screen.getByText("Blue shoes"), "longPress");
  expect(onLongPress).toHaveBeenCalledTimes(1);

  await fireEvent.press(await screen.findByText("Hide"));
  expect(hide.onPress).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText("Share")).toBeNull());
});

test.each([{ actions: [] }, { triggerSpotlight: false }])("nothing is shown with %j", async (props) => {
  const onLongPress = jest.fn();
  await renderCard({ ...props, onLongPress });
  await fireEvent(screen.getByText("Sale"), "longPress");
  expect(onLongPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Share")).toBeNull();
});

const onCardPress = jest.fn();
const lifted: SpotlightRequest = {
  id: "1",
  componentType: "PRODUCT",
  actions: [share],
  onCardPress,
  lifted: {
    layout: { x: 0, y: 0, pageX: 20, pageY: 300, width: 170, height: 200 },
    component: <Text>Blue shoes</Text>,
  },
};

function Lift() {
  const { showSpotlight } = useSpotlight();
  return <Text onPress={() => showSpotlight(lifted)}>Lift</Text>;
}

test("a lifted card closes after an action, and opens its page when it is pressed", async () => {
  await renderApp(<Lift />);
  await fireEvent.press(screen.getByText("Lift"));
  await fireEvent.press(screen.getByText("Share"));
  expect(share.onPress).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText("Blue shoes")).toBeNull());
  expect(onCardPress).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText("Lift"));
  await fireEvent.press(screen.getByText("Blue shoes"));
  await waitFor(() => expect(onCardPress).toHaveBeenCalledTimes(1));
  expect(screen.queryByText("Share")).toBeNull();
});
