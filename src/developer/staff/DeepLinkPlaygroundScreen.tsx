import { useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { StaffScreen } from "./StaffScreen";

/** Opens an address as a link from outside would, within the app. */
export function DeepLinkPlaygroundScreen() {
  const openUrl = useUrlNavigationHandler();
  return (
    <StaffScreen
      scrolls
      title="Links"
      screenName={PageType.DeepLinkPlayground}
      keyboardShouldPersistTaps="handled"
    >
      <DeepLinkPlayground onDeepLink={(url) => safeFireAndForget(() => openUrl({ url }))} />
    </StaffScreen>
  );
}

function DeepLinkPlayground({ onDeepLink }: { onDeepLink: (url: string) => void }) {
  const [text, setText] = useState("");
  const url = text.trim();
  const open = () => {
    if (url) onDeepLink(url);
  };
  return (
    <ContentMarginContainer gap="space-16" paddingVertical="space-16">
      <TextField
        label="Address"
        placeholder="tovoapp://orders_list"
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        value={text}
        onChangeText={setText}
        onSubmitEditing={open}
      />
      <Button text="Open" disabled={!url} onPress={open} />
    </ContentMarginContainer>
  );
}
