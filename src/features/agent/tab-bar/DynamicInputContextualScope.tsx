import type { ReactNode } from "react";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Icon } from "@/shared/components/icons/Icon";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAgent } from "@/shop/agent/agentContext";
import type { Searched } from "./useSearched";

/** What the text in the input is about, for the user to take out. */
export function DynamicInputContextualScope({
  target,
  ...items
}: ScopeIndicatorProps & Pick<Searched, "target">) {
  const { actions } = useAgent();
  const scope = items.rezeContextItem ?? items.pageContextItem ?? items.conversationToContinueIn;
  if (!scope || target === "agent_search") return null;
  return (
    <HStack
      alignItems="center"
      gap="space-8"
      marginBottom="space-4"
      paddingLeft="space-12"
      backgroundColor="bg-overlay-fixed-dark-04"
      borderRadius="radius-max"
    >
      <Box flex={1}>
        <ScopeIndicator {...items} />
      </Box>
      <IconButton
        name="cross"
        size="m"
        variant="text"
        color="text"
        accessibilityLabel={t("ContextualSearchTabBar.Context.RemoveContextItemA11yLabel", { position: 1 })}
        accessibilityHint={t("ContextualSearchTabBar.Context.RemoveContextItemA11yHint", { position: 1 })}
        onPress={() => actions.removeMessageContextItem(scope)}
      />
    </HStack>
  );
}

type ScopeIndicatorProps = Pick<Searched, "rezeContextItem" | "pageContextItem" | "conversationToContinueIn">;

export function ScopeIndicator({
  rezeContextItem: reze,
  pageContextItem: page,
  conversationToContinueIn: conversation,
}: ScopeIndicatorProps) {
  if (reze) {
    const logo = createReducedImageFromUrl(reze.logoImageUrl ?? "");
    return (
      <Scope picture={<Avatar image={logo} name={reze.name} size="xs" shape="circle" />}>
        {inBold("ScopeSearch", "scopeName", reze.name)}
      </Scope>
    );
  }
  if (page)
    return <Scope picture={<PackagePicture />}>{inBold("ScopeSearch", "scopeName", page.label)}</Scope>;
  if (!conversation) return null;
  return (
    <Scope>
      {conversation.title
        ? inBold("ContinueIn", "conversationTitle", conversation.title)
        : t("ContextualSearchTabBar.Context.ContinueInUntitled")}
    </Scope>
  );
}

const inBold = (key: string, parameter: string, value = "") =>
  i18nWithReact(`ContextualSearchTabBar.Context.${key}`, {
    [parameter]: <Text variant="captionBold">{value}</Text>,
  });

const Scope = ({ picture, children }: { picture?: ReactNode; children: ReactNode }) => (
  <HStack alignItems="center" gap="space-4">
    {picture}
    <Text variant="caption" numberOfLines={1} ellipsizeMode="tail" flexShrink={1}>
      {children}
    </Text>
  </HStack>
);

const PackagePicture = () => (
  <Box
    alignItems="center"
    justifyContent="center"
    width={24}
    height={24}
    borderWidth={0.5}
    borderColor="border-image"
    borderRadius="radius-max"
    backgroundColor="bg-fill"
  >
    <Icon name="navigation-orders" size="s" color="text" />
  </Box>
);
