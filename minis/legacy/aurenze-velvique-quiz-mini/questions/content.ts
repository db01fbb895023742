import { mediaUrl, PRODUCTS, STORE } from "../brand";
import type { CarouselItemData } from "../results/types";

export interface Heading {
  /** Can have several lines. */
  text: string;
}

type FirstAnswerId = "sunrise" | "afternoon" | "midnight";
type SecondAnswerId = "dance" | "talk" | "wander";
export type LastAnswerId = "warm" | "soft" | "deep";
/** Those of all questions share one table, so each is there once. */
type AnswerId = FirstAnswerId | SecondAnswerId | LastAnswerId;

export interface Answer<Id extends AnswerId = AnswerId> {
  id: Id;
  label: string;
  extraLabel: string;
}

export type QuestionNumber = 1 | 2 | 3;

/** -1 is the one that asks for the user's address. */
export const QuestionsAvailable: Record<QuestionNumber | -1, Heading> = {
  1: { text: "When do you\nshine most?" },
  2: { text: "It’s Saturday.\nWhat’s the plan?" },
  3: { text: "Pick your\nkind of color" },
  [-1]: { text: "Want to hear first when a new shade is out?" },
};

export const AnswersByQuestion: {
  1: Answer<FirstAnswerId>[];
  2: Answer<SecondAnswerId>[];
  3: Answer<LastAnswerId>[];
} = {
  1: [
    { id: "sunrise", label: "At sunrise", extraLabel: "Coffee first, then the world" },
    { id: "afternoon", label: "In the afternoon", extraLabel: "Golden light, no hurry" },
    { id: "midnight", label: "After midnight", extraLabel: "Somebody has to close the place" },
  ],
  2: [
    { id: "dance", label: "Dancing", extraLabel: "Until my shoes give up" },
    { id: "talk", label: "A long dinner", extraLabel: "With the loudest table in the room" },
    { id: "wander", label: "Wherever we end up", extraLabel: "Plans are for Mondays" },
  ],
  3: [
    { id: "warm", label: "Warm", extraLabel: "Copper, honey, a little smoke" },
    { id: "soft", label: "Soft", extraLabel: "Rose, peach, barely there" },
    { id: "deep", label: "Deep", extraLabel: "Plum, wine, lights down" },
  ],
};

/** What the results say of each answer before they show the products. */
export const TransitionContextByAnswer: Record<AnswerId, Heading> = {
  sunrise: { text: "Up before\nthe city is" },
  afternoon: { text: "Golden hour\nknows your name" },
  midnight: { text: "The night\nstarts with you" },
  dance: { text: "First on\nthe dance floor" },
  talk: { text: "Last to leave\nthe table" },
  wander: { text: "Never lost,\njust wandering" },
  warm: { text: "And a glow\nthat stays" },
  soft: { text: "And a blush\nthat whispers" },
  deep: { text: "And a color\nthat dares" },
};

export const LastTransition: Heading = { text: "We’ve found\nyour shade" };

type ProductGroup = "ember" | "petal" | "plum";

export const AnswerToProductMapping: Record<LastAnswerId, ProductGroup> = {
  warm: "ember",
  soft: "petal",
  deep: "plum",
};

const item = (
  order: CarouselItemData["order"],
  superText: string,
  text: string,
  shade: keyof typeof PRODUCTS,
): CarouselItemData => ({
  order,
  superText,
  question: { text },
  productId: PRODUCTS[shade],
  rezeId: STORE.id,
  imgUrl: mediaUrl(shade),
});
const allShades: CarouselItemData = {
  order: 2,
  superText: "Can’t decide?",
  question: { text: "Take the\nwhole family" },
  rezeId: STORE.id,
  imgUrl: mediaUrl("all"),
};

/** The first heading's second line is the name that is shared. */
export const ValidProductGroup: Record<ProductGroup, CarouselItemData[]> = {
  ember: [
    item(0, "Your match", "You are\nVelvique Ember", "ember"),
    item(1, "Goes with it", "By day:\nVelvique Honey", "honey"),
    allShades,
  ],
  petal: [
    item(0, "Your match", "You are\nVelvique Petal", "petal"),
    item(1, "Goes with it", "For the sun:\nVelvique Honey", "honey"),
    allShades,
  ],
  plum: [
    item(0, "Your match", "You are\nVelvique Plum", "plum"),
    item(1, "Goes with it", "Even later:\nVelvique Dusk", "dusk"),
    allShades,
  ],
};
