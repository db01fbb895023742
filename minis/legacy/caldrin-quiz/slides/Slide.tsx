import { Box, ImageBox } from "@app/minis-legacy-sdk";
import { useContext, useMemo } from "react";
import { Dimensions } from "react-native";
import { QuizBasicContext, QuizFullContext, SlideContext, type UpdateAnswers } from "../contexts";
import { HtmlText, TEXT_COLOR } from "../HtmlText";
import type { SlideRecord } from "../records";
import { setContrast } from "../rules/contrast";
import { getValuesBySlide } from "../rules/slides";
import { SlideInput } from "./SlideInput";

const PICTURE_HEIGHT = Math.min(Dimensions.get("window").width, 300);

interface Props {
  slide: SlideRecord;
  updateAnswers: UpdateAnswers;
}

export function Slide({ slide, updateAnswers }: Props) {
  const { id, type, title, description, attachment, layout } = slide;
  const color = useContext(QuizFullContext).theme?.colors?.question || TEXT_COLOR;
  const { answers } = useContext(QuizBasicContext);
  const input = useMemo(
    () => ({
      slide,
      values: getValuesBySlide({ answers: answers ?? [], slide }),
      color,
      contrast: setContrast(color),
      answer: (values: string[], recalls: string[], isDone: boolean) =>
        updateAnswers({ id, values, recalls }, isDone),
    }),
    [slide, id, answers, color, updateAnswers],
  );
  const pictureWith = (marginTop: number, marginBottom: number) =>
    attachment?.url && (
      <ImageBox
        source={{ uri: attachment.url }}
        resizeMode="contain"
        style={{ height: PICTURE_HEIGHT, marginTop, marginBottom }}
      />
    );
  return (
    <Box style={{ paddingTop: 50 }}>
      {layout?.type === "above" && pictureWith(15, 10)}
      <Box alignItems="center" paddingHorizontal="xs" paddingVertical="s">
        <HtmlText text={title} surround="h2" style={`color: ${color};`} />
        <HtmlText text={description} style={`font-size: 18px;color: ${color};`} />
      </Box>
      {layout?.type === "below" && pictureWith(10, 15)}
      <Box paddingVertical="s" paddingHorizontal={type === "PictureChoiceSlide" ? undefined : "s"}>
        <SlideContext value={input}>
          <SlideInput />
        </SlideContext>
      </Box>
    </Box>
  );
}
