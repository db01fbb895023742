import { parseUrl } from "@/core/url";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** The website on which the cart was filled. */
export const CartSyncTag = ({ websiteUrl }: { websiteUrl: string }) => (
  <HStack alignItems="center" gap="space-4" flexShrink={1}>
    <Icon name="repeat" size="s" color="text-secondary" />
    <Text variant="caption" color="text-secondary" numberOfLines={1} ellipsizeMode="middle" flexShrink={1}>
      {parseUrl(websiteUrl).host.replace("www.", "")}
    </Text>
  </HStack>
);
