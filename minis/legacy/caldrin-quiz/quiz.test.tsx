/*
 * Plays the quiz as a user would, up to a recommendation, a thank-you or a refusal. Each test
 * opens it with a table of network answers, presses and types by accessible name, and checks what
 * is shown or sent. Where a test opens it more than once, the later openings depend on what the
 * earlier ones left on the phone, so their order matters.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { takePhoto } from "@/platform/imagePicker";
import { renderLegacyMini } from "@/testing/renderMini";
import { TovoQuizNavigator } from "./App";
import type { Quiz } from "./records";

jest.mock("@/platform/imagePicker");
const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(() => logged.mockClear());

/**
 * The 123 is the number at the end of the store's gid that the tests open the quiz with.
 */
const QUIZ = "/caldrin/api/v2/shops/123/quizzes/default";
const RESPONSES = "/caldrin/api/v2/quizzes/q/responses";
const SAVED = "/caldrin/api/v2/responses/1";

/**
 * Name, gift and mail follow in this order, as only the last has logic: its jump holds whatever
 * was answered and ends the quiz on result "r". The address is optional, so Continue works there
 * with nothing typed.
 */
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
/**
 * Its answers say "Maya", while the first test types "<a>". That shows whose answers the
 * recommendation recalls: the ones in the response.
 */
const response = {
  answers: [{ id: "name", values: ["Maya"], recalls: ["Maya"] }],
  api_permalink: `http://localhost:4000${SAVED}`,
  blocks: [
    { id: "1", type: "HeadingBlock", content: "Yours, {{slide:name}}" },
    { id: "2", type: "VideoBlock" },
    { id: "3", type: "ContentBlock", content: "Read [this](https://a.example)" },
  ],
};

/**
 * A path that isn't in the table has no answer prepared, so a test also settles which requests it
 * expects by what it lists.
 */
const open = (network: Record<string, unknown>) =>
  renderLegacyMini(<TovoQuizNavigator />, {
    handle: "caldrin-quiz",
    entryPointParams: { rezeGID: "gid://corvane/Reze/123" },
    network,
  });
/**
 * More than one button can have the name, and the last one found is pressed. The search fails when
 * there is none, so the cast never hides an undefined.
 */
const press = async (name: string) => {
  const found = await screen.findAllByRole("button", { name });
  await userEvent.press(found.at(-1) as (typeof found)[number]);
};

test("answers lead to what is recommended, which is there the next time until the user goes back", async () => {
  const { requests, unmount } = await open({ [QUIZ]: quiz, [RESPONSES]: response });
  await userEvent.type(await screen.findByLabelText("Name"), "<a>");
  await press("Continue");
  await screen.findByText("A gift, <a>?");
  // Going back and pressing Continue without typing again shows that the name was kept: "<a>" is
  // still among the answers sent below.
  await press("Navigate back");
  await screen.findByText("Your name?");
  await press("Continue");
  // Yes leads on by itself, so no Continue is pressed here.
  await userEvent.press(await screen.findByRole("togglebutton", { name: "Yes" }));
  await screen.findByText("Your address?");
  await press("Continue");
  await screen.findByText("Yours, Maya");
  screen.getByText("BLOCK TO BE BUILT (VideoBlock)");
  // The third block has a link in its text, and a text with a link isn't shown at all.
  expect(screen.queryByText(/Read/)).toBeNull();
  // The answers must be posted once, however often the screen renders, and with the id of the
  // result that the jump named.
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
  // Lets the saving of the permalink finish before the screen goes; the next opening reads it.
  await act(async () => {});
  await unmount();

  // No path for posting is given now: the recommendation has to come from the saved address,
  // without a question asked.
  const again = await open({ [QUIZ]: quiz, [SAVED]: response });
  await screen.findByText("Yours, Maya");
  await press("Navigate back");
  await screen.findByText("Your name?");
  await again.unmount();

  // Going back has made the phone forget the address, so the same quiz starts with its first
  // slide.
  await open({ [QUIZ]: quiz });
  await screen.findByText("Your name?");
});

test("recommendations that are gone give way to the quiz", async () => {
  // With the mail slide alone, one press on Continue is enough to reach the recommendation and
  // have it saved.
  const first = await open({ [QUIZ]: { ...quiz, slides: quiz.slides.slice(2) }, [RESPONSES]: response });
  await press("Continue");
  await screen.findByText("Yours, Maya");
  await act(async () => {});
  await first.unmount();
  // The 404 says that the saved recommendation no longer exists, which must open the quiz and not
  // offer another try.
  await open({ [QUIZ]: quiz, [SAVED]: Response.json({ error: "Gone" }, { status: 404 }) });
  await screen.findByText("Your name?");
});

test("an error isn't taken for a quiz, and a quiz that asks for a phone number is refused", async () => {
  // Each request takes the next of these. The first has no list of slides and so is no quiz, which
  // offers another try; the second is one, but with a slide type that is refused.
  const answers = [{ error: "Asleep" }, { id: "q", slides: [{ id: "1", type: "PhoneSlide" }] }];
  await open({ [QUIZ]: () => answers.shift() });
  await press("Try again");
  await screen.findByText("There is an issue with this quiz, please get in touch");
});

test.each([false, true])("an address has to be one, also where none is needed: %s", async (optional) => {
  const mail = { id: "mail", type: "EmailSlide", title: "Your address?", validations: { optional } } as const;
  await open({ [QUIZ]: { ...quiz, save_progress: false, slides: [mail], logic: [] } });
  const field = await screen.findByLabelText("E-mail");
  await userEvent.type(field, "maya@mail");
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();
  await userEvent.type(field, ".example");
  await press("Continue");
  await screen.findByText("Thank you for your answers");
});

test("one answer is enough where the quiz doesn't say how many there can be", async () => {
  const choices = [{ id: "a", label: "Dry" }];
  const skin = { id: "skin", type: "MultipleChoiceSlide", title: "Your skin?", choices } as const;
  // Without logic nothing follows the only slide, so the quiz ends on its thank-you and not on a
  // result.
  await open({ [QUIZ]: { ...quiz, save_progress: false, slides: [skin], logic: [] } });
  expect(await screen.findByRole("button", { name: "Continue" })).toBeDisabled();
  await userEvent.press(screen.getByRole("togglebutton", { name: "Dry" }));
  await press("Continue");
  await screen.findByText("Thank you for your answers");
});

test("what is answered while a photo is on its way isn't lost", async () => {
  // The promise's executor runs at once and puts its resolve here, so the test decides when the
  // photo arrives.
  let finish = (_: Awaited<ReturnType<typeof takePhoto>>) => {};
  jest.mocked(takePhoto).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const succeed = <Data,>(data: Data) => ({ ok: true, data }) as never;
  const file = { id: "1", fileStatus: "READY", image: { url: "https://up.example/1" } };
  // The photo slide joins the next one, so both are on one page and the name can be typed while
  // the photo is pending.
  const slides = [
    { id: "face", type: "FileUploadSlide", title: "Your face?", preferences: { join_with_next: true } },
    { id: "name", type: "NameSlide", title: "Your name?" },
  ];
  await renderLegacyMini(<TovoQuizNavigator />, {
    entryPointParams: { rezeGID: "gid://corvane/Reze/123" },
    network: { [QUIZ]: { ...quiz, save_progress: false, slides, logic: [] }, "/put": {} },
    actions: {
      createImageUploadLink: async () =>
        succeed({ targets: [{ url: "https://up.example/put", resourceUrl: "r", parameters: [] }] }),
      completeImageUpload: async () => succeed({ files: [file] }),
    },
  });
  await press("Take a photo");
  await userEvent.type(await screen.findByLabelText("Name"), "Maya");
  // The photo arrives after the name was typed. If its answer were added to the list as it was
  // when the button was pressed, the name would be gone and Continue would stay disabled.
  await act(async () =>
    finish({ path: "file:///face.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3 }),
  );
  await screen.findByText("Your photo has been sent.");
  await press("Continue");
  await screen.findByText("Thank you for your answers");
});
