import { type NotificationAction, setNotificationCategoryAsync } from "expo-notifications";
import { t } from "@/core/i18n/translator";

/** By the category that the sender names. */
const buttons = (): { [category: string]: NotificationAction[] } => ({
  Authentication: [
    {
      identifier: "confirm",
      buttonTitle: t("Notifications.Buttons.Confirm"),
      // Otherwise anybody could approve a purchase on the locked phone.
      options: { isAuthenticationRequired: true },
    },
    {
      identifier: "deny",
      buttonTitle: t("Notifications.Buttons.Deny"),
      options: { isDestructive: true },
    },
  ],
  ProductReviewCollect: ["one", "two", "three", "four", "five"].map((identifier, index) => ({
    identifier,
    buttonTitle: t("Notifications.Buttons.Stars", { count: index + 1 }),
  })),
});

/** Tells the system which buttons notifications have. */
export async function registerButtons() {
  for (const [category, actions] of Object.entries(buttons())) {
    await setNotificationCategoryAsync(category, actions);
  }
}
