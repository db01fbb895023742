import { useApolloClient } from "@apollo/client/react";
import { GenderPreferenceValuesEnum, UserOnboardingStepEnum } from "@app/schema";
import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { prefetchHomeFeed } from "@/features/feed/prefetch";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useShowRoot } from "@/navigation/useShowRoot";
import { Button } from "@/shared/components/buttons/Button";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { rootRouteOf } from "../flow/endSteps";
import { ShoppingPreferencesSetDocument } from "./shoppingPreferences.generated";
import { rememberPreferencesQuestion } from "./useMayAskForPreferences";

const { FEMALE, MALE, NEUTRAL } = GenderPreferenceValuesEnum;

/** Asks a new user what they shop for, and leads them home. */
export function GenderPreferencesScreen() {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const { showErrorWithNetworkCheck } = useToast();
  const [chosen, setChosen] = useState<GenderPreferenceValuesEnum[]>([]);
  const [isSaving, setIsSaving] = useState(false);
  useEffect(rememberPreferencesQuestion, []);

  const goHome = () => {
    // Only now: it goes by what the user shops for.
    prefetchHomeFeed(client);
    showRoot(rootRouteOf(UserOnboardingStepEnum.HOME));
  };

  const save = async () => {
    setIsSaving(true);
    try {
      const { data } = await client.mutate({
        mutation: ShoppingPreferencesSetDocument,
        variables: { genderPreferences: chosen },
      });
      const [userError] = data?.shoppingPreferencesSet?.userErrors ?? [];
      if (userError) throw new Error(userError.message);
      goHome();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
      setIsSaving(false);
    }
  };

  const options = [
    [FEMALE, t("GenderPreferences.Female")],
    [MALE, t("GenderPreferences.Male")],
    [NEUTRAL, t("GenderPreferences.Neutral")],
  ] as const;

  return (
    <ScrollableLayout screenName={PageType.GenderPreferences} headerOptions={{}}>
      <VStack flexGrow={1} gap="space-24">
        <VStack gap="space-8">
          <Text variant="heroSmall" accessibilityRole="header">
            {t("GenderPreferences.Title")}
          </Text>
          <Text color="text-secondary">{t("GenderPreferences.Message")}</Text>
        </VStack>
        <VStack flexGrow={1}>
          {options.map(([value, label]) => (
            <SelectorRow
              key={value}
              multiSelect
              label={label}
              selected={chosen.includes(value)}
              disabled={isSaving}
              onPress={() =>
                setChosen((before) =>
                  before.includes(value) ? before.filter((other) => other !== value) : [...before, value],
                )
              }
            />
          ))}
        </VStack>
        <VStack gap="space-12">
          <Button
            size="l"
            text={t("GenderPreferences.Continue")}
            disabled={!chosen.length}
            loading={isSaving}
            onPress={save}
          />
          <Button
            variant="tertiary"
            size="l"
            text={t("GenderPreferences.Skip")}
            disabled={isSaving}
            onPress={goHome}
          />
        </VStack>
      </VStack>
    </ScrollableLayout>
  );
}
