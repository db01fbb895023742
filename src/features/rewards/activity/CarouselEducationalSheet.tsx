import { t } from "@/core/i18n/translator";
import { usePayUserInfo } from "@/features/pay/upcoming/usePayUserInfo";
import { CashSheet } from "./CashSheet";
import { CoinPicture } from "./CoinPicture";
import { Slides } from "./Slides";

const DEFAULT_TOVO_CASH_EXPIRATION_DAYS = 180;

const text = (key: string, values?: Record<string, number>) =>
  t(`TovoCash.ActivityRefresh.CarouselEducationalSheet.${key}`, values);

const getSceneContent = (defaultTovoCashExpirationDays: number) => [
  {
    title: text("Earning.Title"),
    description: text("Earning.Description"),
    picture: <CoinPicture icon="plus-sign" />,
  },
  {
    title: text("Redemption.Title"),
    description: text("Redemption.Description"),
    picture: <CoinPicture icon="navigation-cart-filled" />,
  },
  {
    title: text("Expiration.Title"),
    description: text("Expiration.Description", { defaultTovoCashExpirationDays }),
    picture: <CoinPicture icon="clock" />,
  },
];

/** How cash is earned and spent, and when it ends. */
export function CarouselEducationalSheet({ dismiss }: { dismiss: () => void }) {
  const { payUserInfo } = usePayUserInfo({ fetchPolicy: "cache-first" });
  const days = payUserInfo?.defaultTovoCashExpirationDays ?? DEFAULT_TOVO_CASH_EXPIRATION_DAYS;
  return (
    <CashSheet dismiss={dismiss}>
      <Slides
        slides={getSceneContent(days)}
        color="text-fixed-light"
        buttonVariant="outlined"
        onDone={dismiss}
      />
    </CashSheet>
  );
}
