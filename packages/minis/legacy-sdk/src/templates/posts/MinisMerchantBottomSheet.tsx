import {
  Box,
  Button,
  IconButton,
  RatingStar,
  ReanimatedBox,
  share,
  TEXT_ENTERING_ANIMATION,
  Text,
  useStoreReviews,
  useTheme,
} from "@app/minis-sdk";
import { ScrollView } from "react-native";
import { Avatar } from "../../basics/Avatar";
import { useTovoActions } from "../../bridge/useTovoActions";
import { Modal } from "../../layers/Modal";
import { ExpandableText } from "./ExpandableText";

/** A store as the minis API has it. */
export interface StoreInfo {
  id: string;
  name?: string | null;
  description?: string | null;
  reviewsAverageRating?: number | null;
  reviewsCount?: number | null;
  isFollowing?: boolean | null;
  shareUrl?: string | null;
  logoImage?: { url: string } | null;
}

interface Props {
  storeInfo: StoreInfo;
  isOpen: boolean;
  onDismiss: () => void;
  onToggleFollowStatus: () => void;
}

/** The store behind a post or film, with the ways to it. */
export function MinisMerchantBottomSheet({ storeInfo, isOpen, onDismiss, onToggleFollowStatus }: Props) {
  const { navigateToReze } = useTovoActions();
  const { colors } = useTheme();
  const reviews = useStoreReviews(storeInfo);
  const { id, name, description, isFollowing } = storeInfo;
  return (
    <Modal
      isOpen={isOpen}
      onDismiss={onDismiss}
      headerComponent={<MinisMerchantBottomSheetHeader storeInfo={storeInfo} onPressClose={onDismiss} />}
    >
      {/* Below the whole of a long description, the buttons lie further down than the screen reaches. */}
      <ScrollView alwaysBounceVertical={false}>
        <Box backgroundColor="backgrounds-regular" padding="m" paddingTop="none" marginTop="s">
          <Box testID="store-info" marginBottom="s">
            <Text variant="bodyTitleLarge">{name}</Text>
            <Box flexDirection="row" alignItems="center">
              <RatingStar fillColor={colors["rating-stars-fill"]} />
              <Text variant="bodySmall" marginLeft="xxs">
                {reviews}
              </Text>
            </Box>
          </Box>
          {description && <ExpandableText text={description} />}
          <Box flexDirection="row" flexWrap="wrap" rowGap="s" marginTop={description ? "s" : "none"}>
            <ReanimatedBox key={String(isFollowing)} entering={TEXT_ENTERING_ANIMATION} marginRight="s">
              <Button
                variant={isFollowing ? "outlined" : "secondary"}
                text={isFollowing ? "Following" : "Follow"}
                onPress={onToggleFollowStatus}
              />
            </ReanimatedBox>
            <Button
              variant="outlined"
              text="Go to store"
              onPress={() => void navigateToReze({ rezeId: id, rezeName: name ?? undefined })}
            />
          </Box>
        </Box>
      </ScrollView>
    </Modal>
  );
}

interface HeaderProps {
  storeInfo: StoreInfo;
  onPressClose: () => void;
}

export function MinisMerchantBottomSheetHeader({
  storeInfo: { name, logoImage, shareUrl },
  onPressClose,
}: HeaderProps) {
  const shareStore = () => {
    // Who closes the share sheet has changed their mind, and a phone without one can do nothing about it.
    if (name) share({ url: shareUrl ?? undefined, title: name }).catch(() => undefined);
  };
  return (
    <Box flexDirection="row" justifyContent="space-between" padding="m" paddingBottom="none">
      <Avatar
        size="extra-large"
        color="border-image"
        source={logoImage ? { uri: logoImage.url } : null}
        title={name ?? ""}
      />
      <Box flexDirection="row" alignItems="flex-start">
        <IconButton
          name="share-ios"
          variant="plain"
          accessibilityLabel="button-share"
          testID="share-button"
          onPress={shareStore}
        />
        <IconButton
          name="close"
          variant="plain"
          accessibilityLabel="close"
          testID="close-button"
          onPress={onPressClose}
        />
      </Box>
    </Box>
  );
}
