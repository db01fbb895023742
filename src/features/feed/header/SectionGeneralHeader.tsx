import { t } from "@/core/i18n/translator";
import { getRezeFromSubject } from "@/features/feed/backgrounds/subject";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { HeaderAction, SectionHeader } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { SectionHeaderText } from "@/shared/components/section-header/SectionHeaderText";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useResponsiveProp } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { HeaderActions } from "./HeaderActions";
import { HeaderLogos } from "./HeaderLogos";
import { HeaderSubtitle } from "./HeaderSubtitle";
import { usePrimaryAction } from "./usePrimaryAction";

interface Props {
  header: SectionHeader;
  /** A press beside the title folds the section away. */
  collapsible: boolean;
}

/** Logos, title and subtitle, which can lead somewhere, and buttons after them. */
export function SectionGeneralHeader({ header, collapsible }: Props) {
  const { title, subtitle, logos, actions, primaryAction } = header;
  const { action, badgeLabel } = usePrimaryAction({ action: primaryAction }) ?? {};
  const { isAccessibleFontScale, maxLines } = useTextScaleSettings();
  const reze = getRezeFromSubject(useFeedSectionContext().trackingValues.subject);
  const isFeatured = !!reze?.featuredIn?.length;
  const hasLogos = !!logos?.length;
  const isSmallPhone = useResponsiveProp({ smallPhone: true, phone: false });
  const isRow = !((isAccessibleFontScale || isSmallPhone) && actions?.some(hasWords));

  const heading = (
    <HStack alignItems="center" gap="space-12">
      {hasLogos && (
        <HeaderLogos
          logos={logos}
          defaultSize={subtitle ? "m" : "s"}
          hasHalo={!!reze?.tovoCashIncentive}
          isFeatured={isFeatured}
          collapsible={collapsible}
        />
      )}
      <Box flexShrink={1}>
        <SectionHeaderText
          title={title}
          titleVariant={hasLogos ? "subtitle" : "sectionTitle"}
          headerMaxLines={maxLines(2)}
          subtitle={subtitle && <HeaderSubtitle subtitle={subtitle} isFeatured={isFeatured} />}
          wrapSubtitleInText={false}
          // Buttons with words leave the title little room, and an arrow would take half of it.
          showArrow={!!action && (!!badgeLabel || !actions?.some(hasWords))}
          badgeLabel={badgeLabel}
        />
      </Box>
    </HStack>
  );
  const room = { flexShrink: 1, flexGrow: collapsible || !isRow ? 0 : 1 };

  return (
    <Box
      flexDirection={isRow ? "row" : "column"}
      alignItems={isRow ? "center" : "flex-start"}
      justifyContent="space-between"
      gap="space-12"
    >
      {action ? (
        <Touchable
          feedback="opacity"
          style={room}
          accessibilityHint={t("SectionHeader.ActionA11yHint", { title: action.text || title })}
          onPress={() => action.onPress()}
        >
          {heading}
        </Touchable>
      ) : (
        <Box style={room}>{heading}</Box>
      )}
      {!!actions?.length && <HeaderActions actions={actions} />}
    </Box>
  );
}

/** Such a button would leave a very large title, or one on a small phone, no room beside it. */
const hasWords = (action: HeaderAction) =>
  action.__typename === "RezeFollowAction" || (action.__typename === "ResourceAction" && !action.icon);
