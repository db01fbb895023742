import { t } from "@/core/i18n/translator";
import type { StoreContactFragment } from "@/features/store/contact/contact.generated";
import { useContactRows } from "@/features/store/contact/StoreContactSheet";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

/** The ways to reach the merchant. */
export function ContactCard({ contacts }: { contacts: readonly StoreContactFragment[] | null | undefined }) {
  const rows = useContactRows(contacts ?? []);
  if (rows.length === 0) return null;
  return (
    <DynamicStoreMenuCard title={t("DynamicStore.Contact.Title")}>
      {rows.map(({ key, text, iconName, onPress }) => (
        <StoreMenuRow key={key} text={text} iconName={iconName} onPress={() => void onPress()} />
      ))}
    </DynamicStoreMenuCard>
  );
}
