import { act, screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { TovoQuizNavigator } from "./App";
import type { Quiz } from "./records";

const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(() => logged.mockClear());

const QUIZ = "/caldrin/api/v2/shops/123/quizzes/default";
const RESPONSES = "/caldrin/api/v2/quizzes/q/responses";
const SAVED = "/caldrin/api/v2/responses/1";

const quiz: Quiz = {
  id: "q",
  save_progress: true,
  slides: [
    { id: "name", type: "NameSlide", title: "Your name?" },
    { id: "gift", type: "YesNoSlide", title: "A gift, {{slide:name}}?" },
    { id: "mail", type: "EmailSlide", title: "Your address?", validations: { optional: true } },
  ],
  results: [{ id: "r" }],
  logic: [
    {
      id: "mail",
      actions: [
        { action: "jump", condition: { op: "always" }, details: { to: { type: "result", id: "r" } } },
      ],
    },
  ],
};
const response = {
  answers: [{ id: "name", values: ["Maya"], recalls: ["Maya"] }],
  api_permalink: `http://localhost:4000${SAVED}`,
  blocks: [
    { id: "1", type: "HeadingBlock", content: "Yours, {{slide:name}}" },
    { id: "2", type: "VideoBlock" },
    { id: "3", type: "ContentBlock", content: "Read [this](https://a.example)" },
  ],
};

const open = (network: Record<string, unknown>) =>
  renderLegacyMini(<TovoQuizNavigator />, {
    handle: "caldrin-quiz",
    entryPointParams: { rezeGID: "gid://corvane/Reze/123" },
    network,
  });
const press = async (name: string) => {
  const found = await screen.findAllByRole("button", { name });
  await userEvent.press(found.at(-1) as (typeof found)[number]);
};

test("answers lead to what is recommended, which is there the next time until the user goes back", async () => {
  const { requests, unmount } = await open({ [QUIZ]: quiz, [RESPONSES]: response });
  await userEvent.type(await screen.findByLabelText("Name"), "<a>");
  await press("Continue");
  await screen.findByText("A gift, <a>?");
  await press("Navigate back");
  await screen.findByText("Your name?");
  await press("Continue");
  await userEvent.press(await screen.findByRole("togglebutton", { name: "Yes" }));
  await screen.findByText("Your address?");
  await press("Continue");
  await screen.findByText("Yours, Maya");
  screen.getByText("BLOCK TO BE BUILT (VideoBlock)");
  expect(screen.queryByText(/Read/)).toBeNull();
  const [sent, ...others] = requests.filter(({ name }) => name === RESPONSES);
  expect(others).toEqual([]);
  expect(sent?.url).toMatch(/result_id=r$/);
  expect(sent?.sent).toEqual({
    answers: [
      { id: "name", values: ["<a>"], recalls: ["<a>"] },
      { id: "gift", values: ["yes"], recalls: ["Yes"] },
      { id: "mail", values: [], recalls: [] },
    ],
  });
  await act(async () => {});
  await unmount();

  const again = await open({ [QUIZ]: quiz, [SAVED]: response });
  await screen.findByText("Yours, Maya");
  await press("Navigate back");
  await screen.findByText("Your name?");
  await again.unmount();

  await open({ [QUIZ]: quiz });
  await screen.findByText("Your name?");
});

test("recommendations that are gone give way to the quiz", async () => {
  const first = await open({ [QUIZ]: { ...quiz, slides: quiz.slides.slice(2) }, [RESPONSES]: response });
  await press("Continue");
  await screen.findByText("Yours, Maya");
  await act(async () => {});
  await first.unmount();
  await open({ [QUIZ]: quiz, [SAVED]: Response.json({ error: "Gone" }, { status: 404 }) });
  await screen.findByText("Your name?");
});

test("an error isn't taken for a quiz, and a quiz that asks for a phone number is refused", async () => {
  const answers = [{ error: "Asleep" }, { id: "q", slides: [{ id: "1", type: "PhoneSlide" }] }];
  await open({ [QUIZ]: () => answers.shift() });
  await press("Try again");
  await screen.findByText("There is an issue with this quiz, please get in touch");
});

test("a needed address has to be one", async () => {
  const mail = { id: "mail", type: "EmailSlide", title: "Your address?" } as const;
  await open({ [QUIZ]: { ...quiz, save_progress: false, slides: [mail], logic: [] } });
  const field = await screen.findByLabelText("E-mail");
  await userEvent.type(field, "maya@mail");
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();
  await userEvent.type(field, ".example");
  await press("Continue");
  await screen.findByText("Thank you for your answers");
});
