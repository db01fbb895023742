/*
 * Shows the store above its films, with its logo, name, rating and description, a button to follow
 * it and one to go to it. Whether it is followed is kept by useFollowReze, which starts from the
 * value passed in. Both buttons act first and then report to the partner.
 */
import { Avatar, Box, Button, Text, useTovoActions } from "@app/minis-legacy-sdk";
import { ExpandableText } from "@app/minis-legacy-sdk/templates";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { useFollowReze } from "../overlays/useFollowReze";
import { RezeProfileHeader } from "./RezeProfileHeader";
import { RezeRating } from "./RezeRating";

interface Props {
  rezeId: string;
  name: string | null;
  description?: string | null;
  logoImage?: { url: string } | null;
  isFollowing?: boolean | null;
  shareUrl?: string | null;
  reviewsCount?: number | null;
  reviewsAverageRating?: number | null;
  onBackPress: () => void;
}

/** The store whose films follow. */
export function RezeProfileInfo({
  rezeId,
  name,
  description,
  logoImage,
  isFollowing: isInitialFollowing,
  shareUrl,
  reviewsCount,
  reviewsAverageRating,
  onBackPress,
}: Props) {
  // The name may be null, while the header, the avatar and the navigation are given a string.
  const title = name ?? "";
  const { navigateToReze } = useTovoActions();
  // The prop was renamed on the way in because it is only the starting value. The button and the
  // event go by the isFollowing that comes from this hook.
  const { isFollowing, buttonText, handleFollow } = useFollowReze({ rezeId, isInitialFollowing });
  const send = useAnalytics();

  async function toggleFollowing() {
    // This is the state before the press, so true means that the press unfollows.
    const eventName = isFollowing ? EVENTS.UNFOLLOW_STORE : EVENTS.FOLLOW_STORE;
    // Reported only after handleFollow has answered, and only if its answer is truthy.
    if (await handleFollow()) send({ eventName, rezeId });
  }
  function goToStore() {
    // Not awaited, so the event goes out at once and doesn't depend on how the navigation ends.
    void navigateToReze({ rezeId, rezeName: title });
    send({ eventName: EVENTS.NAVIGATE_TO_STORE, rezeId });
  }

  return (
    <Box gap="xs" paddingHorizontal="m" marginBottom="m">
      <RezeProfileHeader name={title} shareUrl={shareUrl} rezeId={rezeId} onBackPress={onBackPress} />
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <Avatar
          size="large"
          color="border-image"
          source={logoImage ? { uri: logoImage.url } : null}
          title={title}
        />
        <Box flex={1} gap="xs">
          <Text variant="sectionTitle" accessibilityRole="header" numberOfLines={2}>
            {title}
          </Text>
          <RezeRating reviewsAverageRating={reviewsAverageRating} reviewsCount={reviewsCount} />
        </Box>
      </Box>
      {description && <ExpandableText label="See more" text={description} />}
      <Box flexDirection="row" gap="xs" marginTop="s">
        <Button
          variant={isFollowing ? "secondary" : "primary"}
          text={buttonText}
          onPress={toggleFollowing}
          style={buttonStyle}
        />
        <Button variant="outlined" text="Go to store" onPress={goToStore} style={buttonStyle} />
      </Box>
    </Box>
  );
}

/**
 * The equal flex gives both buttons the same width, so the row doesn't shift when the follow
 * button's text changes.
 */
const buttonStyle = { flex: 1, borderRadius: 6 };
