import { EphemeralMessageHandleEnum } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useEphemeralMessages } from "@/network/session/EphemeralMessagesProvider";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";

const BANNER = EphemeralMessageHandleEnum.PERSONALIZATION_PREFERENCES_BANNER;

/** What the screen is for, until the user has closed it. */
export function PersonalizationPreferencesBanner() {
  const { ephemeralMessages, areEphemeralMessagesLoading, ephemeralMessageMarkAsViewed } =
    useEphemeralMessages();
  const [isClosed, setClosed] = useState(false);
  const isViewed = isClosed || ephemeralMessages?.some(({ handle, viewed }) => handle === BANNER && viewed);
  // Else those who have closed it would see it for a moment.
  if (isViewed || areEphemeralMessagesLoading) return null;
  return (
    <BannerPrompt
      variant="tertiary"
      // It stands there with the rest, which it would push down.
      animateIn={false}
      iconProps={{ name: "filter", color: "text-inverse", wrapperColor: "bg-fill-brand" }}
      text={t("AccountV2.BuyerProfilePersonalization.PersonalizationPreferencesBanner.Text")}
      onClose={() => {
        // Whatever the server makes of it.
        setClosed(true);
        void ephemeralMessageMarkAsViewed(BANNER);
      }}
    />
  );
}
