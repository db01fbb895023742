/*
 * Opens the whole mini by its link against a faked network, and checks both what is sent for the
 * gift and what the user then sees. It covers a code that arrives, a refusal that a second try
 * gets past, and a guest for whom no gift is requested.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";

/**
 * Keeps expected errors out of the test output. mockClear forgets the calls but not the silent
 * implementation, so one spy serves all tests.
 */
const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(() => logged.mockClear());

const token = { token: "t", expiresAt: "2030-01-01", userState: "VERIFIED", userErrors: [] };
const PATH = "/minis/lumverra";

/**
 * An answer may be a function, which lets a second request get something else than the first. sent
 * and shown are functions too, so they read what has gathered by the time they are called.
 */
async function open(query: string, answer: unknown, userState = "VERIFIED") {
  const { requests, calls } = await renderMini(<App />, {
    initialUrl: `https://tovo.example/mini/lumverra-mirror-mini${query}`,
    network: { generateToken: { userTokenGenerate: { ...token, userState } }, [PATH]: answer },
  });
  // Lets pending promises and the state changes they cause settle before a test looks.
  await act(async () => {});
  return {
    sent: () => requests.filter(({ name }) => name === PATH).map(({ sent }) => sent),
    shown: () => calls.map(({ action, parameters }) => [action, parameters]),
  };
}

const gift = { reze_id: "1", product_id: "2", variant_id: "3" };
const link = "?reze_id=1&product_id=2&variant_id=3";

// Reading the link turns "You%2520rock" into "You%20rock", and decoding again gives "You rock".
// "100%25%20you" becomes "100% you", which can't be decoded again and stays. An empty variant_id
// makes it no gift, so an empty record is sent.
test.each([
  ["what the link names", link, gift],
  ["a text that is encoded twice", `${link}&compliment=You%2520rock`, { ...gift, compliment: "You rock" }],
  ["a text with a percent sign", `${link}&compliment=100%25%20you`, { ...gift, compliment: "100% you" }],
  ["nothing for half a gift", "?reze_id=1&product_id=2&variant_id=", {}],
])("the user gets the code for %s", async (_, query, body) => {
  const { sent } = await open(query, { customer: "c" });
  await screen.findByLabelText("The code of your gift");
  expect(sent()).toEqual([body]);
});

test.each([
  ["its own reason", Response.json({ error: "Expired" }, { status: 410 }), "Expired"],
  ["a page of a failing server", new Response("<html>", { status: 502 }), "Unable to fetch code"],
  ["a record that came with an error", Response.json({ a: 1 }, { status: 500 }), "Unable to fetch code"],
])("no code for %s, but another try", async (_, refusal, message) => {
  // Handed out in turn: the refusal for the first request, the customer for the press on the
  // button.
  const answers = [refusal, { customer: "c" }];
  const { shown } = await open(link, () => answers.shift());
  const button = await screen.findByRole("button", { name: "Try again" });
  screen.getByText(message);
  expect(shown()).toEqual([["showErrorToast", { message }]]);
  expect(screen.queryByLabelText("The code of your gift")).toBeNull();
  await userEvent.press(button);
  await screen.findByLabelText("The code of your gift");
});

test("a guest reads why there is no gift, and nobody is asked for one", async () => {
  const { sent, shown } = await open(link, { customer: "c" }, "GUEST");
  expect(shown()).toEqual([["showErrorScreen", expect.objectContaining({ title: "Not signed in" })]]);
  expect(sent()).toEqual([]);
});
