import type { Rating } from "@app/schema";
import { type ReactNode, useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetFooter } from "@/shared/components/sheets/SheetFooter";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { useToast } from "@/shared/components/toast/useToast";
import { ProductFeedbackItem } from "./ProductFeedbackItem";
import type { useProductFeedback } from "./useProductFeedback";

export interface RatedProduct {
  id: string;
  imageUrl?: string;
  thumbhash?: string;
}

interface Request {
  conversationId: string;
  products: readonly RatedProduct[];
  assistantMessageId: string;
  overallRating: Rating;
  /** What the user has said of them before. */
  productRatings: readonly { productId: string; rating: Rating }[];
}

type Submit = ReturnType<typeof useProductFeedback>["submitProductFeedback"];

const MAX_LENGTH = 1000;

/** Asks which products of an answer were fitting, once the answer itself has been rated. */
export function useProductFeedbackSheet(submit: Submit) {
  const showSheet = useSheet();
  return useActions(() => ({
    showProductFeedbackSheet(request: Request): void {
      showSheet((dismiss): ReactNode => <FeedbackForm {...request} submit={submit} onDone={dismiss} />, {
        header: { title: t("ProductFeedback.Title"), titleNumLines: 2 },
      });
    },
  })).send;
}

interface FormProps extends Request {
  submit: Submit;
  onDone: () => void;
}

function FeedbackForm({
  conversationId,
  products,
  assistantMessageId: agentMessageId,
  overallRating,
  productRatings,
  submit,
  onDone,
}: FormProps) {
  const { showFeedback, showError } = useToast();
  const [ratings, setRatings] = useState<Readonly<Record<string, Rating | undefined>>>(() =>
    Object.fromEntries(productRatings.map(({ productId, rating }) => [productId, rating])),
  );
  const [feedbackText, setFeedbackText] = useState("");
  const [isSending, setSending] = useState(false);

  const send = async () => {
    setSending(true);
    const result = await submit({
      conversationId,
      agentMessageId,
      overallRating,
      productRatings: Object.entries(ratings).flatMap(([productId, rating]) =>
        rating ? [{ productId, rating }] : [],
      ),
      feedbackText: feedbackText.trim() || undefined,
      totalProductsShown: products.length,
    });
    setSending(false);
    if (!result.success) return showError(t("ProductFeedback.SubmitError"));
    showFeedback(t("ProductFeedback.SubmitSuccess"));
    onDone();
  };

  return (
    <VStack flexShrink={1} gap="space-16">
      <Shelf
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ProductFeedbackItem
            {...item}
            selected={ratings[item.id]}
            // A second press takes the first one back.
            onToggle={(id, rating) =>
              setRatings((others) => ({ ...others, [id]: others[id] === rating ? undefined : rating }))
            }
          />
        )}
        extraData={ratings}
      />
      <VStack paddingHorizontal="screen-margin">
        <TextField
          label={t("ProductFeedback.TextLabel")}
          value={feedbackText}
          onChangeText={setFeedbackText}
          maxLength={MAX_LENGTH}
          multiline
          disabled={isSending}
        />
      </VStack>
      <SheetFooter
        primaryButton={{ text: t("ProductFeedback.Submit"), loading: isSending, onPress: () => void send() }}
      />
    </VStack>
  );
}
