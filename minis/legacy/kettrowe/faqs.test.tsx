import { screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { FaqMiniNavigator } from "./App";

const logged = jest.spyOn(console, "error").mockImplementation();

const STORE = "/kettrowe/api/tovo-mini-store-faqs";
const PRODUCT = "/kettrowe/api/tovo-mini-product-faqs";
const faqOf = (question: string) => ({ _id: question, question, answer: `<p>Answer to ${question}</p>` });

const open = (location: "STORE_PAGE" | "PRODUCT_PAGE_CONTEXT_MENU" | "HOME_FEED", network: object) =>
  renderLegacyMini(<FaqMiniNavigator />, {
    handle: "kettrowe",
    entryPoint: { location, type: "LINK" } as never,
    entryPointParams: { rezeDomain: "a.example", productGID: "gid://corvane/Product/42" },
    network: network as Record<string, unknown>,
  });

test("a store's questions stand under their categories, and one is open at a time", async () => {
  const categories = [
    { category: "Delivery", faqs: ["When?", "Where?", "Where?"].map(faqOf) },
    { category: "Us", faqs: [faqOf("Who?")] },
  ];
  const { requests } = await open("STORE_PAGE", { [STORE]: categories });
  await screen.findByText("Delivery");
  expect(requests.map(({ url }) => new URL(url).search)).toEqual(["?reze=a.example&locale=en"]);
  await userEvent.press(screen.getByText("When?"));
  await screen.findByText("Answer to When?");
  await userEvent.press(screen.getAllByText("Where?")[0] as never);
  expect(screen.queryByText("Answer to When?")).toBeNull();
  expect(screen.getAllByText("Answer to Where?")).toHaveLength(2);
  expect(logged).not.toHaveBeenCalled();
});

test("a product's questions come at the second try, after an error that looked like an answer", async () => {
  const answers = [Response.json([], { status: 500 }), { error: "Asleep" }, [faqOf("Warm?")]];
  const { requests } = await open("PRODUCT_PAGE_CONTEXT_MENU", { [PRODUCT]: () => answers.shift() });
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByText("Warm?");
  expect(new URL(requests[0]?.url ?? "").searchParams.get("productId")).toBe("42");
});

test("a store without questions says so", async () => {
  await open("STORE_PAGE", { [STORE]: [] });
  await screen.findByText("No FAQs found");
});
