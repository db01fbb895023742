import { StoreScreenNavigationBarFollowButton } from "@/features/store/header/StoreScreenNavigationBarFollowButton";
import { ViewReferralStoreButton } from "@/features/store/header/ViewReferralStoreButton";
import { useStoreScreenContext } from "@/features/store/page/context";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";
import { useStoreButtons } from "./useStoreButtons";

/** What can be done with a store: beside its name on the page, and in the bar that takes the name's place. */
export const StoreScreenNavigationBarExtras = ({ placement }: { placement: "header" | "navigationBar" }) =>
  placement === "header" ? <BesideName /> : <InNavigationBar />;

function BesideName() {
  const store = useStoreScreenContext().presentedReze.value;
  if (!store) return null;
  return (
    <HStack alignItems="center" gap="space-16" flexWrap="wrap" flexShrink={1}>
      <StoreScreenNavigationBarFollowButton
        rezeId={store.id}
        rezeImage={store.visualTheme?.logoImage}
        followedByMe={store.followedByMe ?? false}
      />
      {store.referral && <ViewReferralStoreButton storeBranded onPage />}
    </HStack>
  );
}

const InNavigationBar = () =>
  useStoreButtons().map(({ icon, ...button }) => (
    <IconButton key={icon} name={icon} variant="text" color="text" {...button} />
  ));
