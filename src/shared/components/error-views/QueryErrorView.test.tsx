import { screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";
import { QueryErrorView } from "./QueryErrorView";

test("what failed is tried again by itself once the connection is back", async () => {
  const refetch = jest.fn();
  await renderApp(<QueryErrorView refetch={refetch} />);
  screen.getByText("Something went wrong");
  await setConnected(false);
  screen.getByText("You’re offline");
  expect(refetch).not.toHaveBeenCalled();
  await setConnected(true);
  expect(refetch).toHaveBeenCalledTimes(1);
});
