import { t } from "@/core/i18n/translator";
import type { StorePoliciesFragment } from "@/features/store/policies/policies.generated";
import { usePolicyRows } from "@/features/store/policies/usePolicyRows";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

interface Props {
  rezeId?: string;
  policies: StorePoliciesFragment | null | undefined;
}

/** What the store has put down in writing. */
export function PoliciesCard({ rezeId = "", policies }: Props) {
  const rows = usePolicyRows(rezeId, policies);
  if (rows.length === 0) return null;
  return (
    <DynamicStoreMenuCard title={t("DynamicStore.Policies.Title")}>
      {rows.map(({ key, ...row }) => (
        <StoreMenuRow key={key} {...row} />
      ))}
    </DynamicStoreMenuCard>
  );
}
