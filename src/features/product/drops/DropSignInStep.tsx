import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useWebSignIn } from "@/navigation/links/router/useWebSignIn";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** Only who is known can register. The steps go on by themselves once the buyer is. */
export function DropSignInStep() {
  const signIn = useWebSignIn();
  const [isSigningIn, setSigningIn] = useState(false);
  const press = async () => {
    setSigningIn(true);
    // It tells of its failures itself.
    await signIn({ pageType: PageType.Product }).finally(() => setSigningIn(false));
  };
  return (
    <VStack gap="space-12">
      <Text variant="bodySmall" color="text-secondary" textAlign="center">
        {t("Products.Drops.SignIn.Description")}
      </Text>
      <Button text={t("Products.Drops.SignIn.CTA")} loading={isSigningIn} onPress={press} />
    </VStack>
  );
}
