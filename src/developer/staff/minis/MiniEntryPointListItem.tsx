import { PageType } from "@/core/currentPage/pageType";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { StaffEntryPointFragment } from "./entryPoints.generated";
import { hasListedOwner } from "./ownedEntryPoints";

const ICON_SIZE = 80;

/** A way into a mini. A press opens what it was made for. */
export function MiniEntryPointListItem({ entryPoint }: { entryPoint: StaffEntryPointFragment }) {
  const { navigateToProductPage } = useNavigateToProductPage();
  const { navigateToStore } = useNavigateToStore();
  if (!hasListedOwner(entryPoint)) throw new Error("Entrypoint with unsupported owner or without owner");

  const { mini, location, owner } = entryPoint;
  const isProduct = owner.__typename === "DiscoveryProduct";
  const reze = isProduct ? owner.reze : owner;
  const open = () => {
    if (isProduct) {
      navigateToProductPage({
        productId: owner.id,
        webUrl: owner.url ?? undefined,
        rezeHasNativePagesEnabled: true,
        isProductDiscoveryEligible: true,
      });
    } else if (reze) {
      navigateToStore({ source: PageType.Others, params: { rezeId: reze.id } });
    }
  };
  return (
    <Touchable accessibilityRole="button" onPress={open}>
      <Box flexDirection="row" alignItems="center" gap="space-16" paddingVertical="space-8">
        <Box
          width={ICON_SIZE}
          height={ICON_SIZE}
          borderRadius="radius-12"
          backgroundColor="bg-fill-secondary"
        >
          {mini?.miniIcon && (
            <FastImageBox
              disableLargeImageWarning
              disableSmallImageWarning
              source={{ uri: mini.miniIcon.url }}
              width={ICON_SIZE}
              height={ICON_SIZE}
              borderRadius="radius-12"
            />
          )}
        </Box>
        <Box flex={1}>
          <Text>{[mini?.partnerName, mini?.name].filter(Boolean).join(" - ")}</Text>
          <Fact name="Location" value={location} />
          <Fact name={isProduct ? "Product" : "Reze"} value={isProduct ? owner.title : owner.name} />
        </Box>
      </Box>
    </Touchable>
  );
}

const Fact = ({ name, value }: { name: string; value: string | null }) => (
  <Text>
    <Text variant="bodyLargeBold">{`${name}: `}</Text>
    {value}
  </Text>
);
