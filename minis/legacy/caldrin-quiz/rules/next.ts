/*
 * Works out where the user goes from a slide, by the quiz's order, its logic and the answers so
 * far. A target is found first, from the slide's own actions or else the slide after it, and is
 * then moved on past slides that are to be skipped. getNext turns the id into an outcome, and
 * joinSlides follows the same path to gather a page. Nothing is stored, so the same answers lead
 * the same way.
 */
import type { Answer, Condition, LogicAction, LogicEntry, ResultRecord, SlideRecord } from "../records";
import { getSlideById, getValuesBySlide } from "./slides";

interface Leaving {
  /** In the quiz's order. */
  slides: readonly SlideRecord[];
  logic: readonly LogicEntry[];
  answers: readonly Answer[];
  currentSlide: SlideRecord;
}

export type Outcome =
  | { type: "url"; url: string }
  | { type: "slide"; slide: SlideRecord }
  | { type: "result"; result: ResultRecord }
  | { type: "blank"; data?: undefined };

/** Where leaving the slide leads. */
export function getNext({ results, ...leaving }: Leaving & { results: readonly ResultRecord[] }): Outcome {
  const next = getNextId(leaving);
  // Ids and addresses come back as the same kind of string, so the address is told by its
  // beginning. Slides are then tried before results: an id that both have means the slide.
  if (next?.startsWith("http")) return { type: "url", url: next };
  const slide = getSlideById({ slides: leaving.slides, slideId: next });
  if (slide) return { type: "slide", slide };
  const result = results.find(({ id }) => id === next);
  return result ? { type: "result", result } : { type: "blank" };
}

/** The slides of the page that begins with this one. */
export function joinSlides({ currentSlide, ...quiz }: Leaving): SlideRecord[] {
  const page = [currentSlide];
  let last: SlideRecord | undefined = currentSlide;
  while (last?.preferences?.join_with_next) {
    // Asks from the last slide joined, not from the first, so logic and skips count within a page
    // and its slides can change with the answers.
    last = getSlideById({ slides: quiz.slides, slideId: getNextId({ ...quiz, currentSlide: last }) });
    // A slide that leads back to one of its own page would join it for ever.
    if (!last || page.includes(last)) break;
    page.push(last);
  }
  return page;
}

function getNextId(leaving: Leaving) {
  let next = targetOfSlide(leaving);
  // Each skip goes to the following slide, whose own skips are tried in turn; the jumps of a
  // skipped slide aren't read. After the last slide this ends with undefined.
  while (next && isSkipped(next, leaving)) next = successorOf(next, leaving.slides);
  return next;
}

function successorOf(slideId: string, slides: readonly SlideRecord[]) {
  const index = slides.findIndex(({ id }) => id === slideId);
  return index < 0 ? undefined : slides[index + 1]?.id;
}

const actionsOf = (slideId: string, logic: readonly LogicEntry[]) =>
  logic.find(({ id }) => id === slideId)?.actions ?? [];

function targetOfSlide({ slides, logic, answers, currentSlide }: Leaving) {
  // The first action that holds and names a target wins. One that holds without a target is passed
  // over, and the order of the slides is the last resort.
  for (const action of actionsOf(currentSlide.id, logic)) {
    const target = holds(action.condition, answers) && targetOf(action);
    if (target) return target;
  }
  return successorOf(currentSlide.id, slides);
}

function targetOf({ condition, details }: LogicAction) {
  const { type, id, url } = details?.to ?? {};
  if (type === "link") return url;
  // A target without a type counts only under an "and" condition.
  return type || condition.op === "and" ? id : undefined;
}

/**
 * Leaving slide 3, a skip of slide 4 for "is_not" about slide 1 doesn't count, but one about slide
 * 3 does and leads to 5. An "and" is no negation here, so its parts may be about older slides.
 */
const isSkipped = (slideId: string, { logic, answers, currentSlide }: Leaving) =>
  actionsOf(slideId, logic).some(({ action, condition }) => {
    if (action !== "skip" || !holds(condition, answers)) return false;
    // What somebody didn't choose long ago skips nothing.
    return !isNegation(condition) || variableOf(condition, "slide") === currentSlide.id;
  });

const isNegation = ({ op }: Condition) => op !== "is" && op.includes("is");

function holds(condition: Condition, answers: readonly Answer[]) {
  const { op, vars = [] } = condition;
  if (op === "is") return isChosen(condition, answers);
  if (isNegation(condition)) return !isChosen(condition, answers);
  if (op === "and") {
    // Each part must be a condition. "is" needs its choice made, any other op needs it not made:
    // "is" c on slide 1 and "not" c on slide 2 hold when only slide 1 has c. With no parts at all
    // it holds.
    return vars.every((part) => "op" in part && isChosen(part, answers) === (part.op === "is"));
  }
  return op === "always";
}

function isChosen(condition: Condition, answers: readonly Answer[]) {
  const [slideId, choiceId] = ["slide", "choice"].map((type) => variableOf(condition, type));
  // A condition that lacks its slide or its choice counts as not chosen, so its negation holds.
  if (!slideId || !choiceId) return false;
  return getValuesBySlide({ answers, slide: { id: slideId } }).includes(choiceId);
}

function variableOf({ vars = [] }: Condition, type: string) {
  const found = vars.find((variable) => "type" in variable && variable.type === type);
  return found && "id" in found ? found.id : undefined;
}
