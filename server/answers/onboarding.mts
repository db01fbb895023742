import { randomUUID } from "node:crypto";
import { answerOrder } from "../answerOrder.mts";
import { takeOrder } from "../buyerTokens.mts";
import { ordersOf } from "../orders.mts";
import { picture } from "../samples/pictures.mts";
import type { Answers } from "../schema.mts";
import { keepUnverifiedEmail } from "../sessions.mts";

interface Completion {
  step: string;
  result?: string | null;
  onboardingEntryPoint?: string | null;
  /** Steps with commas between them, to try any way into the app. "NONE" answers without a step. */
  preferredOnboardingFlowId?: string | null;
}

/** Where the user comes out, by where they went in. */
const ends: Record<string, string> = {
  ACCOUNT_SCREEN: "ACCOUNT_SCREEN",
  ORDERS_SCREEN: "ORDERS_SCREEN",
  TOVO_WEEK: "TOVO_WEEK",
};

const CONFIRMATION = "AUTOMATION_WITH_EMAIL_VERIFICATION";

function flowOf({ step, result, preferredOnboardingFlowId, onboardingEntryPoint }: Completion) {
  const end = ends[onboardingEntryPoint ?? ""] ?? "HOME";
  // The wallet knows the user's address, and not whether it is theirs.
  const isUnconfirmed = step === CONFIRMATION || (step === "WEB_SIGN_IN" && result === "FAILURE");
  const signIn = isUnconfirmed ? ["WEB_SIGN_IN", CONFIRMATION] : ["WEB_SIGN_IN"];
  const usual = end === "HOME" ? ["GET_STARTED"] : signIn;
  return [...(preferredOnboardingFlowId?.split(",").map((step) => step.trim()) ?? usual), end];
}

const teddy = picture("step-teddy", "centred", 28, ["teddy"], "A teddy bear").url;
const sneaker = picture("step-sneaker", "centred", 205, ["sneaker"], "A sneaker").url;

const boxes = { subtitle: "Orders from every store come in by themselves.", box_image_5: teddy };

/** What the screens of a step show instead of their own. Addresses get this server's origin. */
const assets: Record<string, Record<string, string>> = {
  CLIPBOARD_BRAND_UPLIFT: { searching_video: "/cdn/lookbook-1.mp4", found_video: "/cdn/lookbook-2.mp4" },
  CONNECT_GOOGLE: boxes,
  CONNECT_OUTLOOK: boxes,
  ENABLE_PUSH_BRAND_UPLIFT: { enable_push_video: "/cdn/lookbook-1.mp4" },
  GET_STARTED_BRAND_UPLIFT: { spinning_image_1: teddy, spinning_image_2: sneaker },
};

const assetsOf = (step: string | undefined, origin: string) =>
  Object.entries(assets[step ?? ""] ?? {}).map(([name, value]) => ({
    __typename: "StepAssetObject",
    name,
    value: value.startsWith("/") ? origin + value : value,
  }));

const answers: Answers = {
  Query: {
    filteredOrders: (_, { first }: { first?: number }, { user }) => ({
      nodes: ordersOf(user)
        .filter(({ isUnlisted }) => !isUnlisted)
        .slice(0, first)
        .map((order) => answerOrder(user, order)),
    }),
    // Each package of an order belongs to one of the orders above.
    filteredTrackers: () => ({ nodes: [] }),
  },
  Mutation: {
    /** The steps that are still to come begin behind the completed one; behind START, which is in no list, all do. */
    userOnboardingStepComplete: (_, completion: Completion, { origin }) => {
      const flow = flowOf(completion);
      const steps = flow.slice(flow.indexOf(completion.step) + 1);
      const step = steps[0] ?? flow.at(-1);
      return {
        step: step === "NONE" ? null : step,
        onboardingSessionUuid: randomUUID(),
        remainingStepsCount: Math.max(steps.length - 2, 0),
        assets: assetsOf(step, origin),
        userErrors: [],
      };
    },

    guestUserAccountEmailUpdate(_, { email }: { email: string }, { user }) {
      const refuse = (code: string, message: string) => ({
        userErrors: [{ code, message, field: ["email"] }],
      });
      if (user.email) return refuse("INVALID_USER_TYPE", "You’ve confirmed an address already.");
      if (!/^\S+@\S+\.\S+$/.test(email)) return refuse("INVALID_EMAIL", "This isn’t an email address.");
      keepUnverifiedEmail(user, email.trim().toLowerCase());
      return {};
    },

    /** The order's new owner is who asks: the session's tokens are theirs. */
    corvaneBuyerTokenProcessor(_, { token }: { token: string }, { user }) {
      const order = takeOrder(user, token);
      if (order) return { userId: user.id, order: answerOrder(user, order) };
      const message = "This code isn’t valid any more.";
      return { userId: null, order: null, userErrors: [{ message, field: ["token"] }] };
    },
  },
};
export default answers;
