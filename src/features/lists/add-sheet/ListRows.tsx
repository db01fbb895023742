import { ProductListPrivacyStatusEnum } from "@app/schema";
import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { listNameOf } from "@/features/lists/covers/listNameOf";
import { CollaboratorAvatars } from "@/features/lists/people/CollaboratorAvatars";
import type { ListOfProducts } from "@/features/lists/productLists";
import { useAuthentication } from "@/network/session/authentication";
import { playImpact } from "@/platform/haptics";
import { BadgeIcon } from "@/shared/components/badge/BadgeIcon";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useSavedToggle } from "@/shop/lists/useSavedToggle";
import { useUnsaveConfirmationSheet } from "@/shop/lists/useUnsaveConfirmationSheet";

const IMAGE_SIZE = 44;
const ICON_SIZE = 36;

interface RowProps {
  list: ListOfProducts;
  isSelected: boolean;
  /** Puts the product into the list or takes it out; answers as the favourites' operations do. */
  onChange: (isWanted: boolean) => Promise<unknown>;
}

/** A list, and whether the product is in it. */
export function ProductListRowItem({ list, isSelected, onChange }: RowProps) {
  const { looksSaved, toggle } = useSavedToggle(isSelected, onChange);
  return (
    <Row
      list={list}
      isSelected={looksSaved}
      onPress={() => {
        if (!looksSaved) playImpact("light");
        toggle();
      }}
      rightElement={<AddRemoveIcon isSelected={looksSaved} />}
    />
  );
}

/** The favourites; asks first when the product would stay in other lists. */
export function FavoritesRowItem({ isInMultipleLists, ...props }: RowProps & { isInMultipleLists: boolean }) {
  const { looksSaved, toggle } = useSavedToggle(props.isSelected, props.onChange);
  const confirmation = useUnsaveConfirmationSheet();
  return (
    <Row
      list={props.list}
      isSelected={looksSaved}
      onPress={() => {
        if (looksSaved && isInMultipleLists) confirmation.show({ onUnsave: toggle });
        else toggle();
      }}
      rightElement={<FavoriteIcon isSelected={looksSaved} />}
    />
  );
}

interface LayoutProps {
  list: ListOfProducts;
  isSelected: boolean;
  onPress: () => void;
  rightElement: ReactNode;
}

function Row({ list, isSelected, onPress, rightElement }: LayoutProps) {
  const { userPublicId } = useAuthentication();
  const collectionName = listNameOf(list);
  const uri = list.coverImageUrl ?? list.listItems?.nodes[0]?.variant?.image?.url;
  const others =
    list.members?.nodes.filter(({ userProfile }) => userProfile?.id !== userPublicId.value) ?? [];
  return (
    <Touchable
      testID="product-list-row-item"
      accessibilityRole="togglebutton"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={t(
        `ProductLists.AddToProductListSheet.${isSelected ? "RemoveFromList" : "AddToList"}`,
        { collectionName },
      )}
      onPress={onPress}
    >
      <HStack alignItems="center" gap="space-12" paddingHorizontal="screen-margin" paddingVertical="space-8">
        <Box
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius="radius-12"
          borderWidth={1}
          borderColor="border-image"
          backgroundColor="bg-fill-placeholder"
          overflow="hidden"
        >
          {uri && (
            <ProductImage
              uri={resizeImageUrlForPixelRatio(uri, IMAGE_SIZE)}
              imageAspectRatio={1}
              disableSizeWarnings
            />
          )}
        </Box>
        <HStack flex={1} alignItems="center" gap="space-4">
          <Text variant="bodyLarge" numberOfLines={1} flexShrink={1}>
            {collectionName}
          </Text>
          {list.privacyStatus === ProductListPrivacyStatusEnum.PRIVATE && !list.default && (
            <BadgeIcon iconName="lock-filled" color="text" />
          )}
        </HStack>
        {others.length > 0 && <CollaboratorAvatars collaborators={others} size="xs" showRemaining={false} />}
        {rightElement}
      </HStack>
    </Touchable>
  );
}

const AddRemoveIcon = ({ isSelected }: { isSelected: boolean }) => (
  <Box
    width={ICON_SIZE}
    height={ICON_SIZE}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-max"
    backgroundColor={isSelected ? "bg-fill-brand" : "bg-overlay-fixed-light-10"}
    borderWidth={isSelected ? 0 : 0.5}
    borderColor="border-image"
  >
    {isSelected ? (
      <Icon name="checkmark" size="m" color="text-fixed-light" />
    ) : (
      <Icon name="plus-sign" size="xl" color="text-tertiary" />
    )}
  </Box>
);

export const FavoriteIcon = ({ isSelected }: { isSelected: boolean }) => (
  <Box width={ICON_SIZE} height={ICON_SIZE} alignItems="center" justifyContent="center">
    <Icon
      name={isSelected ? "favorites-filled" : "favorites"}
      size="l"
      color={isSelected ? "text-brand" : "text-tertiary"}
    />
  </Box>
);
