import { act, fireEvent, screen } from "@testing-library/react-native";
import { getErrorRate } from "@/network/links/conditionerLink";
import { renderNavigation } from "@/testing/renderNavigation";

test("the conditioner is switched on at half, and off by the slider's end", async () => {
  const { navigation } = await renderNavigation();
  const open = () => act(() => navigation.navigate("Developer.Conditioner"));
  await open();
  await fireEvent.press(await screen.findByText("Enable Conditioner"));
  expect(getErrorRate()).toBe(0.5);
  await slideTo(33.3);
  expect(screen.getByText("Error rate: 33%")).toBeTruthy();

  await act(() => navigation.goBack());
  await open();
  await slideTo(0);
  expect(getErrorRate()).toBe(0);
  await fireEvent.press(screen.getByText("Enable Conditioner"));
  expect(screen.getByText("Error rate: 50%")).toBeTruthy();
  await fireEvent.press(screen.getByText("Disable Conditioner"));
  expect(getErrorRate()).toBe(0);
});

const slideTo = async (value: number) =>
  fireEvent(await screen.findByLabelText("Error rate"), "RNCSliderValueChange", { nativeEvent: { value } });
