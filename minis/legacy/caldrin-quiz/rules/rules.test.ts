/*
 * Pins down the quiz's rules without a screen: the order of slides, where leaving one leads, which
 * slides share a page, when an answer is valid or leads on, and how texts and their colours come
 * out. Small builders make slides, answers and conditions, and tables of cases feed them to the
 * rules. The cases share five plain slides, "1" to "5", so a change to those reaches most of the
 * navigation tests.
 */
import type { Answer, Condition, LogicAction, SlideRecord, SlideType } from "../records";
import { setContrast } from "./contrast";
import { getNext, joinSlides } from "./next";
import { replaceRecallValues } from "./recall";
import { sortSlides } from "./slides";
import { isSlideValid, shouldMoveOn } from "./validity";

const slide = (id: string, more: Partial<SlideRecord> = {}): SlideRecord => ({
  id,
  type: "MultipleChoiceSlide",
  ...more,
});
const slides = ["1", "2", "3", "4", "5"].map((id) => slide(id));
/**
 * The recalls are the same strings as the values, which is enough where only ids are compared.
 */
const answer = (id: string, ...values: string[]): Answer => ({ id, values, recalls: values });
/**
 * Holds both the slide and the choice, as a condition needs the two to be decided.
 */
const chosen = (op: string, slideId: string, choice = "c"): Condition => ({
  op,
  vars: [
    { type: "slide", id: slideId },
    { type: "choice", id: choice },
  ],
});
/**
 * Without a target the details are left out altogether, as for a skip.
 */
const rule = (action: string, condition: Condition, to?: object): LogicAction => ({
  action,
  condition,
  ...(to && { details: { to } }),
});
const always = { op: "always" };
const toFive = { type: "slide", id: "5" };

// The start moves to the front and the first end to the back; the second end, F, is dropped.
test("a quiz has one start and one end", () => {
  const all = [
    slide("A"),
    slide("E", { type: "EndSlide" }),
    slide("S", { type: "StartSlide" }),
    slide("B"),
    slide("F", { type: "EndSlide" }),
  ];
  expect(sortSlides(all).map(({ id }) => id)).toEqual(["S", "A", "B", "E"]);
});

type Logic = { [slideId: string]: LogicAction[] };
/**
 * Puts the action on slide 2, which the cases that use it leave from.
 */
const jump = (condition: Condition, to: object = toFive) => ({ "2": [rule("jump", condition, to)] });

// Each row has a name, the slide left, the id or address expected, the logic and the answers. An
// undefined target stands for a blank outcome. In the row with a skipped slide, 2 leads to 3,
// which is passed over for 4, although 3 also has a jump to 5.
test.each<[string, from: string, leadsTo: string | undefined, Logic, Answer[]?]>([
  ["the order", "2", "3", {}],
  ["nothing after the last", "5", undefined, {}],
  ["a choice", "2", "5", jump(chosen("is", "2")), [answer("2", "c")]],
  ["another choice", "2", "3", jump(chosen("is", "2")), [answer("2", "d")]],
  ["what wasn't chosen", "2", "5", jump(chosen("is_not", "2")), [answer("2", "d")]],
  [
    "two choices",
    "2",
    "5",
    jump({ op: "and", vars: [chosen("is", "1"), chosen("not", "2")] }),
    [answer("1", "c")],
  ],
  [
    "one of two",
    "2",
    "3",
    jump({ op: "and", vars: [chosen("is", "1"), chosen("is", "2")] }),
    [answer("1", "c")],
  ],
  ["an and without a type", "2", "5", jump({ op: "and", vars: [] }, { id: "5" })],
  ["a target without a type", "2", "3", jump(always, { id: "5" })],
  ["a page", "2", "https://a.example", jump(always, { type: "link", url: "https://a.example" })],
  ["a result", "2", "r", jump(always, { type: "result", id: "r" })],
  [
    "past a skipped one, whose own jump isn't read",
    "2",
    "4",
    { "3": [rule("skip", always), rule("jump", always, toFive)] },
  ],
  ["not past what an older answer lacks", "3", "4", { "4": [rule("skip", chosen("is_not", "1"))] }],
  ["past what this answer lacks", "3", "5", { "4": [rule("skip", chosen("is_not", "3"))] }],
])("leaving a slide leads by %s", (_, from, leadsTo, logic, answers = []) => {
  const entries = Object.entries(logic).map(([id, actions]) => ({ id, actions }));
  // Ids count from 1 and the list from 0, so "2" is at index 1.
  const currentSlide = slides[Number(from) - 1] as SlideRecord;
  // The results also have a "5", so that the cases leading there show which of the two is taken.
  const next = getNext({
    slides,
    logic: entries,
    answers,
    currentSlide,
    results: [{ id: "r" }, { id: "5" }],
  });
  // Names the field that holds the target for each type of outcome. A blank one has no data, which
  // gives the undefined that its rows expect.
  const idOf = { url: "url", slide: "slide", result: "result", blank: "data" } as const;
  const target = (next as Record<string, unknown>)[idOf[next.type]];
  expect(typeof target === "object" ? (target as { id: string }).id : target).toBe(leadsTo);
  // The id alone can't tell the slide from the result of the same name.
  if (leadsTo === "5") expect(next.type).toBe("slide");
});

test("a page takes the slides that join it, each once", () => {
  // Slides 1 and 2 join the next one and 3 doesn't, so a page from 1 ends with 3.
  const joined = slides.map((each, index) =>
    index < 2 ? { ...each, preferences: { join_with_next: true } } : each,
  );
  const pageOf = (logic: LogicAction[]) =>
    joinSlides({
      slides: joined,
      logic: [{ id: "2", actions: logic }],
      answers: [],
      currentSlide: joined[0] as SlideRecord,
    }).map(({ id }) => id);
  expect(pageOf([])).toEqual(["1", "2", "3"]);
  // Slide 2 now leads back to 1, which is already on the page: the joining has to stop there and
  // not go round.
  expect(pageOf([rule("jump", always, { type: "slide", id: "1" })])).toEqual(["1", "2"]);
});

const one = { preferences: { allow_multiple_selection: false } };
const many = { preferences: { allow_multiple_selection: true } };
// Each row has a type, whether it is valid, the values and what else the slide has. Undefined
// values mean no answer at all, which differs from an empty one: an EmailSlide is valid with an
// empty list, but not without an answer, even if optional. Bounds come as strings, and "0" as a
// minimum lets 0 pass where the number 0 doesn't.
test.each<[SlideType, boolean, string[] | undefined, Partial<SlideRecord>?]>([
  ["StatementSlide", true, undefined],
  ["ShortTextSlide", false, [""]],
  ["ShortTextSlide", true, ["a"]],
  ["LongTextSlide", false, ["abcdef"], { validations: { max_length: "5" } }],
  ["NameSlide", true, undefined, { validations: { optional: true } }],
  ["NumberSlide", false, ["0"]],
  ["NumberSlide", true, ["0"], { validations: { min_number: "0" } }],
  ["NumberSlide", false, ["0"], { validations: { min_number: 0 } }],
  ["NumberSlide", false, ["10000"]],
  ["NumberSlide", false, ["many"]],
  ["MultipleChoiceSlide", false, ["a"]],
  ["MultipleChoiceSlide", true, ["a"], one],
  ["DropdownSlide", false, ["a", "b"], one],
  ["PictureChoiceSlide", false, ["a"], { ...many, validations: { min_selection: "2" } }],
  ["PictureChoiceSlide", true, ["a", "b"], { ...many, validations: { min_selection: "2" } }],
  ["EmailSlide", false, undefined, { validations: { optional: true } }],
  ["EmailSlide", true, []],
  ["YesNoSlide", false, ["yes"]],
])("a %s is valid: %s with %j", (type, isValid, values, more = {}) => {
  const answers = values ? [answer("1", ...values)] : [];
  expect(isSlideValid(slide("1", { type, ...more }), answers)).toBe(isValid);
});

// A single choice and an address lead on. Many choices don't, nor does a slide that doesn't say,
// nor a single choice that shares its page with the next slide.
test("an answer leads on where there can be no second one", () => {
  const joined = { preferences: { allow_multiple_selection: false, join_with_next: true } };
  expect(
    [one, many, {}, joined, { type: "EmailSlide" } as const].map((more) => shouldMoveOn(slide("1", more))),
  ).toEqual([true, false, false, false, true]);
});

// Here "y" is the quiz's word for "and", and it stands only before the last of several answers.
// What is typed is escaped before the markdown is read, so "[b](c)" makes no link, and its "$1"
// stays as typed. In the heading's row the first mark ends the heading and the second becomes a
// line break.
test.each([
  ["Hello {{slide:a}}", [], "Hello _ _ _ _"],
  ["{{slide:a}}", ["red"], "red"],
  ["{{slide:a}}", ["red", "blue"], "red y blue"],
  ["{{slide:a}}", ["red", "blue", "green"], "red, blue y green"],
  ["{{slide:a}}!", ["<a> & [b](c) $1"], "&lt;a&gt; &amp; &#91;b](c) $1!"],
  ["**Big** and *small*", [], "<b>Big</b> and <i>small</i>"],
  ["## Title↵Text↵", [], "<h2>Title</h2>Text<br>"],
  ["![A](b.png) [c](d)", [], '<img src="b.png" alt="A"> <a href="d" target="_blank">c</a>'],
])("%s with %j", (text, recalls, html) => {
  expect(replaceRecallValues(text, [{ id: "a", values: [], recalls }], { and: "y" })).toBe(html);
});

// The limit lies between two greys: 7E is 126 and takes black, 7D is 125 and takes white. "#fa0"
// is read as "#ffaa00", with a brightness of 176. "red" is no hex colour and counts as black, so
// its text is white.
test.each([
  ["#FFFFFF", "#000000"],
  ["#7E7E7E", "#000000"],
  ["#7D7D7D", "#FFFFFF"],
  ["#fa0", "#000000"],
  ["red", "#FFFFFF"],
])("on %s a text is %s", (color, text) => expect(setContrast(color)).toBe(text));
