import { t } from "@/core/i18n/translator";
import type { StoreContactFragment } from "@/features/store/contact/contact.generated";
import { allExcept, buildContactData } from "@/features/store/contact/contactData";
import { useOpenSocialLink } from "@/features/store/contact/useOpenSocialLink";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

/** The ways to reach the merchant. */
export function ContactCard({ contacts }: { contacts: readonly StoreContactFragment[] | null | undefined }) {
  const openInAppLink = useOpenInAppLink();
  const openSocialLink = useOpenSocialLink();
  const rows = buildContactData(allExcept(["web"], contacts ?? []), {
    openInAppLink,
    openSocialLink,
    showEmailAddress: true,
  });
  if (rows.length === 0) return null;
  const phone = contacts?.find(({ method }) => method === "phone")?.methodTarget;
  return (
    <DynamicStoreMenuCard title={t("DynamicStore.Contact.Title")}>
      {rows.map(({ key, text, iconName, onPress }) => (
        <StoreMenuRow
          key={key}
          text={(key === "phone" && phone) || text}
          iconName={iconName}
          onPress={() => void onPress()}
        />
      ))}
    </DynamicStoreMenuCard>
  );
}
