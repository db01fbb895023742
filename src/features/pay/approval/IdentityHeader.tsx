import { useIdentityData } from "@/network/session/useIdentityData";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/** Who is signed in. Nothing while that isn't known. */
export function IdentityHeader({ showName = true }: { showName?: boolean }) {
  const { identity, loading } = useIdentityData();
  const { isAccessibleFontScale, maxLines } = useTextScaleSettings();
  if (loading || !identity) return null;
  const { initial, name, email } = identity;
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="space-12">
      {!isAccessibleFontScale && (
        <Avatar
          size="m"
          shape="circle"
          name={initial}
          backgroundColor="bg-fill-brand"
          foregroundColor="text-fixed-light"
        />
      )}
      <Box flexShrink={1}>
        {!!name && showName && <Text variant="sectionTitle">{name}</Text>}
        <Text variant="bodySmall" color="text-secondary" numberOfLines={maxLines(1)}>
          {email}
        </Text>
      </Box>
    </Box>
  );
}
