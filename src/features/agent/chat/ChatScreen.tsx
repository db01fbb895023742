import { useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PageType } from "@/core/currentPage/pageType";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useAssistantIsKnown } from "@/features/agent/useAssistantIsKnown";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { useWithoutTabBar } from "@/navigation/tabs/useWithoutTabBar";
import { Box } from "@/shared/components/box/Box";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { Spacing } from "@/shared/components/theme/sizes";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { MessageBubbleWrapper, TypingBubble } from "./bubbles";
import { ChatActions } from "./ChatActions";
import { ChatHistoryDebugView } from "./ChatHistoryDebugView";
import { type ChatMessage, ChatMessageStatus, ChatMessageType, getMessageTextColor } from "./chatMessages";
import { ProductSuggestions } from "./ProductSuggestions";
import { SendButton } from "./SendButton";
import { SimilarProductSuggestions } from "./SimilarProductSuggestions";
import { Suggestions } from "./Suggestions";
import { useChat } from "./useChat";

const MAX_INPUT_HEIGHT = 120;

/** The shopping assistant as a chat, whose answers bring products. */
export function ChatScreen({ route: { params } }: { route: { params?: { initialChatPrompt?: string } } }) {
  const chat = useChat(params ?? {});
  const { messages, loading } = chat;
  const isStaff = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  const showSheet = useSheet();
  const scrollView = useRef<ScrollViewInstance>(null);
  const questionTop = useRef(0);
  const lastMessage = messages.at(-1);
  const hasFailed = lastMessage?.status === ChatMessageStatus.FAILED;
  const newest = `${messages.length} ${hasFailed}`;
  const followed = useRef(newest);
  const isNew = messages.length === 1;
  const lastQuestion = messages.findLast(({ type }) => type === ChatMessageType.USER);
  useAssistantIsKnown();
  useWithoutTabBar();

  /** Once for each message and each failure; a long answer is read from its question on. */
  const follow = () => {
    if (followed.current === newest) return;
    followed.current = newest;
    if (hasFailed || lastMessage?.type === ChatMessageType.SIMILAR_TO) scrollView.current?.scrollToEnd();
    else scrollView.current?.scrollTo({ y: questionTop.current });
  };
  const showHistory = () =>
    showSheet(() => <ChatHistoryDebugView memoryKey={chat.getKey()} />, {
      header: { title: t("TovoAssistant.History.Title") },
    });
  const rightActions = [
    ...(isStaff
      ? [
          {
            icon: "code" as const,
            accessibilityLabel: t("TovoAssistant.History.Title"),
            onPress: showHistory,
          },
        ]
      : []),
    ...(isNew
      ? []
      : [
          {
            icon: "edit-filled" as const,
            accessibilityLabel: t("TovoAssistant.Clear"),
            onPress: chat.clear,
          },
        ]),
  ];

  return (
    <>
      <ScreenHeader options={{ title: t("TovoAssistant.Title"), rightActions }} />
      <BaseLayout screenName={PageType.Agent} renderAfterInteraction={false}>
        <KeyboardAvoidingView>
          <ProductActionsProvider>
            <ScrollView
              ref={scrollView}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="interactive"
              // The question may not be laid out yet.
              onContentSizeChange={() => requestAnimationFrame(follow)}
              contentContainerStyle={{
                paddingHorizontal: Spacing["screen-margin"],
                paddingVertical: Spacing["space-16"],
              }}
            >
              {messages.map((message) => (
                <Box
                  key={`${message.type} ${message.id}`}
                  onLayout={({ nativeEvent }) => {
                    if (message === lastQuestion) questionTop.current = nativeEvent.layout.y;
                  }}
                >
                  <Message message={message} chat={chat} />
                </Box>
              ))}
              {isNew && <Suggestions onSuggestion={chat.ask} />}
              {loading && <TypingBubble />}
            </ScrollView>
          </ProductActionsProvider>
          <Composer onSend={chat.ask} />
        </KeyboardAvoidingView>
      </BaseLayout>
    </>
  );
}

interface MessageProps {
  message: ChatMessage;
  chat: ReturnType<typeof useChat>;
}

function Message({ message, chat }: MessageProps) {
  const { type, status, message: text, products } = message;
  const { cardWidth } = useCardWidth("SHELF");
  const { navigateToProductPage } = useNavigateToProductPage();
  const { send } = useActions(() => ({
    open: (product: ProductModel) =>
      navigateToProductPage({ ...productPageOf(product), referralPageType: PageType.Agent }),
  }));
  if (type === ChatMessageType.SIMILAR_TO) {
    return (
      <SimilarProductSuggestions
        products={products}
        onProductPress={send.open}
        handleOnSimilarProduct={chat.askForSimilar}
      />
    );
  }
  const isUser = type === ChatMessageType.USER;
  const isAnswer = !isUser && message.id !== "greeting";
  return (
    <>
      <MessageBubbleWrapper isMessageFromBot={!isUser} hasProducts={products.length > 0}>
        <Text color={getMessageTextColor({ isUser })}>{text}</Text>
      </MessageBubbleWrapper>
      {status === ChatMessageStatus.FAILED && (
        <HStack justifyContent="flex-end" flexWrap="wrap" gap="space-8" marginBottom="space-16">
          <Text variant="bodySmall" color="text-critical">
            {t("TovoAssistant.NotSent")}
          </Text>
          <PressableText variant="bodySmall" color="text-brand" onPress={() => chat.retry(message)}>
            {t("TovoAssistant.TryAgain")}
          </PressableText>
        </HStack>
      )}
      {status === ChatMessageStatus.NOT_SUPPORTED && (
        <Text variant="caption" color="text-secondary" marginBottom="space-8">
          {t("TovoAssistant.NotSupported")}
        </Text>
      )}
      {products.length > 0 && (
        <Box paddingVertical="space-12">
          <ProductSuggestions products={products} onProductPress={send.open} productCardWidth={cardWidth} />
        </Box>
      )}
      {isAnswer && (
        <ChatActions onLike={() => chat.rate(message, true)} onDislike={() => chat.rate(message, false)} />
      )}
    </>
  );
}

function Composer({ onSend }: { onSend: (text: string) => void }) {
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState("");
  const wanted = text.trim();
  const send = () => {
    if (!wanted) return;
    onSend(wanted);
    setText("");
  };
  return (
    <Box
      paddingHorizontal="space-12"
      paddingTop="space-8"
      backgroundColor="bg-fill"
      style={{ paddingBottom: Math.max(bottom, Spacing["space-8"]) }}
    >
      <HStack
        alignItems="center"
        gap="space-8"
        minHeight={48}
        paddingLeft="space-16"
        paddingRight="space-4"
        paddingVertical="space-4"
        borderRadius="radius-28"
        backgroundColor="bg-fill-secondary"
      >
        <Box flex={1}>
          <TextInput
            value={text}
            onChangeText={setText}
            onSubmitEditing={send}
            submitBehavior="submit"
            returnKeyType="send"
            placeholder={t("Messaging.ComposerBar.Placeholder")}
            accessibilityLabel={t("Messaging.ComposerBar.Placeholder")}
            style={{ maxHeight: MAX_INPUT_HEIGHT }}
          />
        </Box>
        <SendButton isSendingAllowed={!!wanted} onPress={send} />
      </HStack>
    </Box>
  );
}
