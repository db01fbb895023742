import { HStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";

interface Props {
  firstSection?: string | null;
  secondSection?: string | null;
}

const SUBTITLE_SEPARATOR = "·";

const SubtitleText = (props: TextProps) => (
  <Text variant="caption" color="text-secondary" marginTop="space-2" numberOfLines={1} {...props} />
);

/** Up to two things that are said of a line, on one line of text. The first leaves room for the second. */
export function LineItemSubtitle({ firstSection, secondSection }: Props) {
  if (!firstSection && !secondSection) return null;
  return (
    <HStack alignItems="center" marginRight="space-16">
      {!!firstSection && (
        <SubtitleText flexShrink={1} maxWidth={secondSection ? "50%" : undefined}>
          {firstSection}
        </SubtitleText>
      )}
      {!!firstSection && !!secondSection && (
        <SubtitleText flexShrink={0} marginHorizontal="space-4">
          {SUBTITLE_SEPARATOR}
        </SubtitleText>
      )}
      {!!secondSection && <SubtitleText flexShrink={1}>{secondSection}</SubtitleText>}
    </HStack>
  );
}
