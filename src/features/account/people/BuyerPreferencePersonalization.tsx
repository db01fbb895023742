import { BuyerProfileRelation } from "@app/schema";
import { useMemo, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { ScreenHeaderOptions } from "@/navigation/chrome/ScreenHeader";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useEphemeralMessages } from "@/network/session/EphemeralMessagesProvider";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Spacing } from "@/shared/components/theme/sizes";
import { AccountProfilePersonalizationPlaceholder } from "./AccountProfilePersonalizationPlaceholder";
import { BuyerProfileNotFound } from "./BuyerProfileNotFound";
import { PersonalizationView } from "./PersonalizationView";
import { named } from "./relations";
import { SubProfileHeaderTitle } from "./SubProfileAvatar";
import { useBuyerPreferences } from "./useBuyerPreferences";
import { useBuyerProfileActions } from "./useBuyerProfileActions";

interface Props {
  /** Without an id the user's own profile opens. */
  route: { params?: { profileId?: string } };
}

/** What is known of the user, or of someone whom they shop for, for them to change. */
export function BuyerPreferencePersonalization({ route: { params } }: Props) {
  const { isFocused } = useTovoNavigation();
  const { areEphemeralMessagesLoading } = useEphemeralMessages();
  const { showOverflowMenu } = useBuyerProfileActions();
  const { loading, hasFailed, refetch, buyerProfiles, currentProfile, attributeGroups } = useBuyerPreferences(
    params?.profileId,
  );
  const now = { profile: currentProfile.value, groups: attributeGroups.value };
  const shown = useRef(now);
  // A person is gone before the screen has left that deleted them: it leaves as it was.
  if (now.profile || isFocused()) shown.current = now;
  const { profile, groups } = shown.current;

  const headerOptions = useMemo((): ScreenHeaderOptions => {
    const title = t("AccountV2.BuyerProfilePersonalization.Title");
    if (!profile || profile.relation === BuyerProfileRelation.SELF) return { title };
    return {
      headerTitleComponent: <SubProfileHeaderTitle profile={named(profile)} />,
      rightActions: [
        {
          icon: "overflow",
          accessibilityLabel: t("AccountV2.BuyerProfilePersonalization.Menu"),
          onPress: () => showOverflowMenu(profile),
        },
      ],
    };
  }, [profile, showOverflowMenu]);

  const contents = () => {
    if (hasFailed.value) return <QueryErrorView refetch={refetch} />;
    if (!profile) return <BuyerProfileNotFound />;
    return <PersonalizationView profile={profile} profiles={buyerProfiles.value} groups={groups} />;
  };
  return (
    <ScrollableLayout
      screenName={PageType.BuyerPreferencePersonalization}
      headerOptions={headerOptions}
      hideGutters
      contentContainerStyle={{ paddingTop: Spacing["space-8"] }}
      loading={loading.value || areEphemeralMessagesLoading}
      LoadingComponent={<AccountProfilePersonalizationPlaceholder />}
    >
      {contents()}
    </ScrollableLayout>
  );
}
