import { act, fireEvent, screen } from "@testing-library/react-native";
import { fetchPage } from "@/platform/webPage";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import type { PolicyParams } from "./policyPages";
import { StorePolicyScreen } from "./StorePolicyScreen";
import { clearCache } from "./useFetchHtml";

jest.mock("@/platform/webPage", () => ({ fetchPage: jest.fn() }));
const getPage = jest.mocked(fetchPage);

const open = (params: Partial<PolicyParams>) =>
  renderScreen(<StorePolicyScreen route={{ params: { type: "refund", rezeId: "1", ...params } }} />);
const url = "https://moss.example/refunds";

beforeEach(() => {
  getPage.mockReset();
  clearCache();
});

test("a policy is fetched once an hour, and a failure isn't kept", async () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  getPage.mockRejectedValueOnce(new Error("503")).mockResolvedValue("<p>Within 30 days</p>");
  const { unmount } = await open({ url });
  await fireEvent.press(await screen.findByText("Try again"));
  await screen.findByText("Within 30 days");
  await unmount();

  await open({ url });
  await screen.findByText("Within 30 days");
  expect(getPage).toHaveBeenCalledTimes(2);

  const later = Date.now() + 3_600_001;
  jest.spyOn(Date, "now").mockReturnValue(later);
  getPage.mockResolvedValue("<p>Within 14 days</p>");
  await open({ url });
  await screen.findByText("Within 14 days");
  jest.mocked(Date.now).mockRestore();
});

test("a text that came with the link is shown as it is", async () => {
  await open({ type: "dropInfo", rawHTML: "<p>One for each</p>" });
  await screen.findByText("One for each");
  expect(getPage).not.toHaveBeenCalled();
});

test("the menu about a store leads to the list of its policies, and that to each of them", async () => {
  const policy = (name: string) => ({ __typename: "Policy", embedUrl: `https://moss.example/${name}` });
  const reze = {
    __typename: "Reze",
    id: "5",
    name: "Moss",
    policies: { __typename: "Policies", returnPolicy: policy("refunds"), privacyPolicy: policy("privacy") },
  };
  getPage.mockResolvedValue("<p>Within 30 days</p>");
  const { navigation } = await renderNavigation(undefined, {
    network: { Store: { reze }, StoreMenu: { reze } },
  });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  const [more] = await screen.findAllByRole("button", { name: "More about this store" });
  await fireEvent.press(more as never);
  await fireEvent.press(await screen.findByRole("button", { name: "Policies" }));
  await screen.findByText("Privacy policy");
  expect(screen.queryByText("Shipping policy")).toBeNull();
  await fireEvent.press(screen.getByText("Refund policy"));
  await screen.findByText("Within 30 days");
});
