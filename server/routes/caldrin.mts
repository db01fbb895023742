// Caldrin: a store's quiz, and the products that it recommends by the answers.
import { randomUUID } from "node:crypto";
import type {
  Answer,
  BlockRecord,
  Quiz,
  ResponseRecord,
  SlideRecord,
} from "../../minis/legacy/caldrin-quiz/records.ts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { type SampleStore, storeByCorvaneId } from "../samples/catalogue.mts";
import { runState } from "../state.mts";

const responses = runState("quizResponses", () => new Map<string, ResponseRecord>());

const theme = { colors: { question: "#7A3E1D", background: "#FBF3EA" } };
const messages = { and: "and", noResults: "We have nothing like this just now. Please ask us." };
const one = { allow_multiple_selection: false };
const many = { allow_multiple_selection: true };
const unknown = (error: string) => refuse(404, error);

const routes: Routes = {
  "GET /caldrin/api/v2/shops/*": (call) => {
    const [number = ""] = call.rest.split("/");
    const store = storeByCorvaneId(number);
    if (!store) return unknown("We don’t know this store.");
    if (store.name === "Wayfern Goods") return Response.json(quizOf(store, call));
    // Another one asks for what the app can't.
    if (store.name === "Basecamp Otterly") {
      return Response.json({ id: number, slides: [{ id: "phone", type: "PhoneSlide" }] });
    }
    return unknown("This store has no quiz.");
  },

  "POST /caldrin/api/v2/quizzes/*": async (call) => {
    const store = storeByCorvaneId(call.rest.split("/")[0] ?? "");
    if (!store) return unknown("We don’t know this quiz.");
    const { answers }: { answers: Answer[] } = await call.request.json();
    const id = randomUUID();
    const response: ResponseRecord = {
      messages,
      answers,
      theme: { ...theme, attachment: { url: call.url.origin + store.cover.url, opacity: 10 } },
      blocks: blocksFor(store, answers, call),
      api_permalink: `${call.url.origin}/caldrin/api/v2/responses/${id}`,
    };
    responses().set(id, response);
    return Response.json(response);
  },

  "GET /caldrin/api/v2/responses/*": ({ rest }) => {
    const response = responses().get(rest);
    return response ? Response.json(response) : unknown("We don’t have these answers any more.");
  },
};
export default routes;

/** Every kind of slide, with two on one page, a way back and a web page as an end. */
function quizOf(store: SampleStore, { url }: Call): Quiz {
  const pictures = store.products.slice(0, 4).map(({ id, title, images }) => ({
    id: `p${id}`,
    label: title,
    image_url: images[0] && url.origin + images[0].url,
  }));
  const slides: SlideRecord[] = [
    {
      id: "start",
      type: "StartSlide",
      title: `Which one of ${store.name} is yours?`,
      description: "A few questions, **and you know**.",
      attachment: { url: url.origin + store.cover.url },
      layout: { type: "above" },
    },
    { id: "name", type: "NameSlide", title: "What may we call you?" },
    {
      id: "place",
      type: "MultipleChoiceSlide",
      title: "Where will you use it, {{slide:name}}?",
      preferences: one,
      choices: [
        { id: "home", label: "At home" },
        { id: "away", label: "On the way" },
        { id: "browse", label: "I only want to look around" },
      ],
    },
    {
      id: "look",
      type: "PictureChoiceSlide",
      title: "What do you like?",
      preferences: many,
      choices: pictures,
    },
    {
      id: "color",
      type: "DropdownSlide",
      title: "Your color?",
      preferences: { ...one, join_with_next: true },
      choices: ["Red", "Green", "Blue"].map((label) => ({ id: label.toLowerCase(), label })),
    },
    { id: "number", type: "NumberSlide", title: "For how many people?", validations: { max_number: 12 } },
    { id: "present", type: "YesNoSlide", title: "Is it a present?" },
    { id: "date", type: "DateSlide", title: "When do you need it?" },
    {
      id: "card",
      type: "ShortTextSlide",
      title: "What shall the card say?",
      validations: { optional: true },
    },
    { id: "again", type: "StatementSlide", title: "Nearly there", description: "The rest is up to you." },
    { id: "photo", type: "FileUploadSlide", title: "Show us its place", validations: { optional: true } },
    { id: "more", type: "LongTextSlide", title: "Anything else?", validations: { optional: true } },
    { id: "email", type: "EmailSlide", title: "Where may we write to you?", validations: { optional: true } },
    { id: "terms", type: "LegalSlide", title: "We keep your answers for a year." },
    { id: "end", type: "EndSlide", title: "That’s all, {{slide:name}}" },
  ];
  const answered = (slide: string, choice: string) => ({
    op: "is",
    vars: [
      { type: "slide", id: slide },
      { type: "choice", id: choice },
    ],
  });
  const always = { op: "always" };
  const jump = (condition: typeof always, to: { type: string; id?: string; url?: string }) => ({
    action: "jump",
    condition,
    details: { to },
  });
  return {
    id: store.corvaneId,
    slides,
    theme,
    messages,
    save_progress: true,
    results: [{ id: "yours" }],
    logic: [
      {
        id: "place",
        actions: [
          jump(answered("place", "browse"), { type: "link", url: `${url.origin}/shops/${store.handle}` }),
        ],
      },
      { id: "card", actions: [{ action: "skip", condition: answered("present", "no") }] },
      { id: "end", actions: [jump(always, { type: "result", id: "yours" })] },
    ],
  };
}

function blocksFor({ products, cover }: SampleStore, answers: Answer[], { url }: Call): BlockRecord[] {
  const liked = answers.find(({ id }) => id === "look")?.values ?? [];
  const entryOf = ({ id, variants }: SampleStore["products"][number]) => ({
    id,
    variants: variants.slice(0, 1).map((variant) => ({ variant_id: variant.id })),
  });
  const chosen = products.filter(({ id }) => liked.includes(`p${id}`));
  const others = products.filter((product) => !chosen.includes(product));
  return [
    { id: "heading", type: "HeadingBlock", level: 1, content: "These are yours, {{slide:name}}" },
    { id: "picture", type: "ImageBlock", image_url: url.origin + cover.url },
    // One has left the store.
    {
      id: "chosen",
      type: "ProductsBlock",
      title: "What you liked",
      products: [...chosen.map(entryOf), { id: 1 }],
    },
    {
      id: "slots",
      type: "SlotsBlock",
      slots: [
        { id: "none", title: "Nothing", products: [] },
        { id: "others", title: "Goes well with it", products: others.slice(0, 4).map(entryOf) },
      ],
    },
    { id: "text", type: "ContentBlock", content: "Still not sure? *Ask us.*" },
  ];
}
