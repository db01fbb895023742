import { t } from "@/core/i18n/translator";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** The list that it should have been in. */
  data?: unknown;
  refetch: () => Promise<unknown>;
}

/** In the place of what was disconnected, perhaps on another device, or couldn't be loaded. */
export const NothingConnected = ({ data, refetch }: Props) =>
  data ? (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" paddingHorizontal="space-32">
      <Text variant="sectionTitle" textAlign="center">
        {t("Account.AccountConnections.Details.NotFound")}
      </Text>
    </VStack>
  ) : (
    <QueryErrorView refetch={refetch} />
  );
