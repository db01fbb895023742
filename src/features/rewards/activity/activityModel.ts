import { type ActivityEvent, ActivityResource } from "@app/schema";
import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { parseISO } from "date-fns/parseISO";
import { upperFirst } from "es-toolkit/string/upperFirst";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, parseValue } from "@/core/money";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import type { ColorToken } from "@/shared/components/theme/theme";
import { formatTransactionDate } from "@/shop/rewards/expirations";
import { formatPercentage } from "@/shop/rewards/useTovoCashBack";
import type { CashActivityFragment } from "./cashActivity.generated";

/** The picture at the start of a row: a store's logo, or else a coin. */
export interface Decal {
  logoImage?: ImageRecord;
  /** Of the coin. */
  isExpired?: boolean;
  opacity: number;
}

interface Kind {
  title: string;
  details: string;
  decal: Decal;
  titleColor?: ColorToken;
  amountColor?: ColorToken;
  formattedExpiresAt?: string;
}

/** Every order earns this much; only more is worth a word. */
const DEFAULT_CASHBACK_PERCENTAGE = 0.01;

const coin: Decal = { opacity: 1 };
const expiredCoin: Decal = { isExpired: true, opacity: 1 };

const item = (key: string, values?: Record<string, string | number>) =>
  t(`TovoCash.ActivityRefresh.ActivityList.Item.${key}`, values);

const isNegative = ({ money }: CashActivityFragment) => parseValue(money.amount) < 0;
const dateOf = ({ dateTime }: CashActivityFragment) => upperFirst(formatTransactionDate(dateTime));
const storeOf = ({ order }: CashActivityFragment) => order?.reze?.name;

function logoOr(decal: Decal, { order }: CashActivityFragment): Decal {
  const logoImage = order?.reze?.visualTheme?.logoImage;
  return logoImage ? { logoImage, opacity: 1 } : decal;
}

/** With the store's name where there is one, else the date alone. */
function storeAndDate(key: string, activity: CashActivityFragment) {
  const rezeName = storeOf(activity);
  const formattedDate = dateOf(activity);
  return rezeName ? item(key, { rezeName, formattedDate }) : formattedDate;
}

const kinds: Record<ActivityEvent, (activity: CashActivityFragment) => Kind> = {
  BUYER_COMPENSATION: (activity) => ({
    title: item("Title.Earned"),
    details: item("Detail.BuyerCompensation", { formattedDate: dateOf(activity) }),
    decal: coin,
  }),
  CREDITED: (activity) => ({
    title: item("Title.Earned"),
    details: storeAndDate("Detail.Credited", activity),
    decal: logoOr(coin, activity),
  }),
  EARNED: (activity) => ({
    title: item("Title.Earned"),
    details: earnedDetails(activity),
    decal: logoOr(coin, activity),
  }),
  EMPLOYEE_COMPENSATION: (activity) => ({
    title: item("Title.Earned"),
    details: item("Detail.EmployeeCompensation", { formattedDate: dateOf(activity) }),
    decal: coin,
  }),
  EXPIRED: (activity) => ({
    title: item("Title.Expired"),
    details:
      activity.resourceType === ActivityResource.MARKETING_GIFT_REWARD
        ? item("Detail.ExpiredPromotion", { formattedDate: dateOf(activity) })
        : dateOf(activity),
    decal: expiredCoin,
    titleColor: "text-tertiary",
    amountColor: "text-tertiary",
  }),
  GIFTED: (activity) => ({
    title: item("Title.Earned"),
    details: item("Detail.Gifted", { formattedDate: dateOf(activity) }),
    decal: coin,
    formattedExpiresAt: countdown(activity),
  }),
  OTHER: (activity) => ({
    title: item(isNegative(activity) ? "Title.Spent" : "Title.Earned"),
    details: dateOf(activity),
    decal: isNegative(activity) ? expiredCoin : coin,
  }),
  PENDING(activity) {
    const { title, decal } = kinds[isNegative(activity) ? "REDEEMED" : "EARNED"](activity);
    const rezeName = storeOf(activity);
    return {
      title,
      details: rezeName ? item("Detail.PendingMerchant", { rezeName }) : item("Detail.Pending"),
      decal: { ...decal, opacity: 0.3 },
      titleColor: "text-placeholder",
      amountColor: isNegative(activity) ? "text-tertiary" : "text-brand-secondary",
    };
  },
  REDEEMED: (activity) => ({
    title: item("Title.Spent"),
    details: storeAndDate("Detail.Redeemed", activity),
    decal: logoOr(expiredCoin, activity),
  }),
  REFUNDED: (activity) => ({
    title: item("Title.Reversed"),
    details: storeAndDate("Detail.Refunded", activity),
    decal: logoOr(expiredCoin, activity),
  }),
};

/** What a row says of a movement. Kinds that are newer than the app read as any other. */
export function createModelFor(activity: CashActivityFragment) {
  const { event, money } = activity;
  const kind = Object.hasOwn(kinds, event) ? kinds[event] : kinds.OTHER;
  return {
    formattedAmount: formatMoneyV2(money),
    titleColor: "text",
    amountColor: parseValue(money.amount) > 0 ? "text-brand" : "text",
    ...kind(activity),
  } satisfies Kind & { formattedAmount: string };
}

function earnedDetails(activity: CashActivityFragment) {
  const rezeName = storeOf(activity);
  const formattedDate = dateOf(activity);
  if (!rezeName) return item("Detail.Earned", { formattedDate });
  const rate = activity.cashbackPercentage ?? DEFAULT_CASHBACK_PERCENTAGE;
  return rate > DEFAULT_CASHBACK_PERCENTAGE
    ? item("Detail.EarnedMerchantCashbackPromotion", {
        rezeName,
        formattedCashbackPercentage: formatPercentage(rate),
        formattedDate,
      })
    : item("Detail.EarnedMerchant", { rezeName, formattedDate });
}

/** How long a gift can still be spent. */
function countdown({ expiresAt, isSpent }: CashActivityFragment) {
  if (!expiresAt || isSpent) return undefined;
  const numOfDays = differenceInCalendarDays(parseISO(expiresAt), new Date());
  if (!(numOfDays >= 0)) return undefined;
  if (numOfDays === 0) return item("ExpiresAt.Today");
  return item(numOfDays === 1 ? "ExpiresAt.Single" : "ExpiresAt.Multiple", { numOfDays });
}
