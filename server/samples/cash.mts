// Where known shoppers have their cash from, and what more there is to claim.
import type { Movement } from "../cash.mts";
import type { User } from "../sessions.mts";
import { picture } from "./pictures.mts";
import { sampleOrders } from "./purchases.mts";

const DAY = 86_400_000;
const ago = (days: number) => new Date(Date.now() - days * DAY).toISOString();

/** The last minute of a day to come, where the server is. */
function endOfDay(ahead: number) {
  const end = new Date(Date.now() + ahead * DAY);
  end.setHours(23, 59, 0, 0);
  return end.toISOString();
}

const gift = (days: number, cents: number, rest?: Partial<Movement>): Omit<Movement, "id"> => ({
  event: "GIFTED",
  at: ago(days),
  cents,
  resource: "MARKETING_GIFT_REWARD",
  ...rest,
});

/** One or more of each kind. */
export function sampleCash(user: User): Movement[] {
  if (!user.email) return [];
  const orders = sampleOrders(user);
  const earned = orders
    .filter(({ id }) => id.length === 2 && id < "30")
    .map(({ id, createdAt, lines }): Omit<Movement, "id"> => {
      const total = lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, 0);
      return {
        event: "EARNED",
        at: createdAt,
        cents: Math.round(total / 100),
        currency: lines[0]?.currency === "CAD" ? "CAD" : undefined,
        resource: "CASHBACK_REWARD",
        orderId: id,
      };
    });
  const movements: Omit<Movement, "id">[] = [
    // The first purchase, which nobody has confirmed to this day.
    { event: "PENDING", at: ago(700), cents: 85, resource: "CASHBACK_REWARD" },
    { event: "PENDING", at: ago(4), cents: 120, resource: "CASHBACK_REWARD", orderId: "1" },
    { event: "REDEEMED", at: ago(4), cents: -500, resource: "REDEMPTION", orderId: "1" },
    { event: "REDEEMED", at: ago(20), cents: -500, resource: "REDEMPTION", orderId: "4" },
    { event: "REFUNDED", at: ago(15), cents: 500, resource: "REDEMPTION", orderId: "4" },
    gift(1, 40, { expiresAt: endOfDay(0) }),
    gift(2, 200, { expiresAt: endOfDay(2) }),
    gift(2, 150, { expiresAt: endOfDay(2), currency: "CAD" }),
    gift(3, 500, { expiresAt: endOfDay(6) }),
    gift(95, 300, { expiresAt: ago(65) }),
    gift(190, 500, { expiresAt: ago(160) }),
    gift(620, 500, { expiresAt: ago(590) }),
    {
      event: "BUYER_COMPENSATION",
      at: ago(41),
      cents: 500,
      resource: "BUYER_COMPENSATION_REWARD",
      orderId: "11",
    },
    {
      event: "BUYER_COMPENSATION",
      at: ago(70),
      cents: 500,
      resource: "BUYER_COMPENSATION_REWARD",
      orderId: "14",
    },
    { event: "CREDITED", at: ago(33), cents: 250, resource: "OTHER_REWARD", orderId: "10" },
    { event: "EMPLOYEE_COMPENSATION", at: ago(120), cents: 1000, resource: "EMPLOYEE_COMPENSATION_REWARD" },
    { event: "OTHER", at: ago(64), cents: 100, resource: "OTHER" },
    { event: "OTHER", at: ago(63), cents: -100, resource: "OTHER" },
    { event: "EARNED", at: ago(250), cents: 75, resource: "CASHBACK_REWARD" },
    ...earned,
  ];
  return movements.map((movement, index) => ({ ...movement, id: `cash-${index}` }));
}

type Customization = { screenName: string; medium: string; name: string; value: string };
export type Campaign = {
  handle: string;
  cents: number;
  customizations?: Customization[];
  /** Only for users whose wallet is confirmed. */
  needsWallet?: true;
  isOver?: true;
  isOutOfVouchers?: true;
  /** Its voucher is never completed. */
  staysPending?: true;
};

const flowers = picture("gift-flowers", "poster", 342, ["bouquet", "tulip", "gift"], "A gift");

/** For every screen that a claim passes; some of them have words of their own. */
const customized = (values: Record<string, string>, own: Record<string, Record<string, string>>) =>
  ["PROMPT_TO_CLAIM", "CLAIM", "SUCCESS", "SUCCESS_SHEET", "ERROR"].flatMap((screenName) =>
    Object.entries({ ...values, ...own[screenName] }).map(([name, value]) => ({
      screenName,
      medium: "APP",
      name,
      value,
    })),
  );

export const campaigns: Campaign[] = [
  { handle: "thank-you", cents: 500 },
  {
    handle: "spring-gift",
    cents: 1000,
    customizations: customized(
      {
        title: "%{amount} for\\nyour spring",
        subtitle: "A gift of the Spring Edit",
        body: "Spend it at any store in the next 30 days.",
        cta: "See what blooms",
        cta_text: "Claim",
        cta_destination: "tovoapp://offers",
        background_color: "#8c2f5b",
        background_video_url: "/cdn/lookbook-1.mp4",
        background_video_placeholder_url: flowers.url,
        balance_prefix: "You have",
        image: flowers.url,
        image_url: flowers.url,
        ui_theme: "light",
      },
      {
        PROMPT_TO_CLAIM: { title: "%{amount} for your spring" },
        CLAIM: { cta: "Claim your gift" },
      },
    ),
  },
  { handle: "spring-perk", cents: 300 },
  { handle: "wallet-gift", cents: 300, needsWallet: true },
  { handle: "last-spring", cents: 500, isOver: true },
  { handle: "first-hundred", cents: 2000, isOutOfVouchers: true },
  { handle: "slow-gift", cents: 500, staysPending: true },
];

/** By their codes. */
export const vouchers: Record<string, { cents: number; isOver?: true; isUsed?: true }> = {
  TOVO5: { cents: 500 },
  SPRING24: { cents: 500, isOver: true },
  WELCOME10: { cents: 1000, isUsed: true },
};
