import { t } from "@/core/i18n/translator";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

interface Props {
  /** Of the request. Without one it was the lender who had no plan to give. */
  error: unknown;
  refetch: () => void;
}

/** In the place of a plan that didn't come. */
export const PlanErrorView = ({ error, refetch }: Props) => (
  <QueryErrorView
    {...(!error && {
      title: t("Pay.InstallmentsDetails.Error.Title"),
      description: t("Pay.InstallmentsDetails.Error.Description"),
    })}
    refetch={refetch}
  />
);
