import { STORE_PAGE_MINIS_UI_EXTENSION_TARGETS } from "@app/minis-legacy-sdk/targets";
import type { StorePageData } from "@/features/store/page/context";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { useTheme } from "@/shared/components/theme/theme";
import { ExtensionTargetBox } from "@/shop/minis/extensions/ExtensionTargetBox";
import { UnseenPlace } from "@/shop/minis/extensions/UnseenPlace";
import { useDevelopedBuild } from "@/shop/minis/extensions/useDevelopedBuild";
import { useMinisExtensions } from "@/shop/minis/extensions/useMinisExtensions";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { StoreSection } from "./StoreSection";
import type { TrackedSection } from "./sectionTrackingValues";

const [extensionTarget] = STORE_PAGE_MINIS_UI_EXTENSION_TARGETS;

interface Props {
  section: TrackedSection;
  sectionYPosition: number;
  pageData: StorePageData;
}

/** The place for what minis draw into the store's page. Without any there is no section. */
export function MinisExtensionsSection({ pageData: { rezeCorvaneId }, ...section }: Props) {
  const { spacing } = useTheme();
  const { isRenderedInMini } = useMiniAppContext();
  const { minisExtensions } = useMinisExtensions({
    entityId: CorvaneGID.reze(rezeCorvaneId).URI,
    targets: STORE_PAGE_MINIS_UI_EXTENSION_TARGETS,
    skip: !rezeCorvaneId || isRenderedInMini,
  });
  const isDeveloped = useDevelopedBuild(extensionTarget) !== undefined;
  return (
    <UnseenPlace isFilled={isDeveloped || minisExtensions.length > 0} spaceBelow={spacing["space-32"]}>
      <StoreSection {...section}>
        <ExtensionTargetBox
          extensionTarget={extensionTarget}
          extensionInstances={minisExtensions}
          rezeId={rezeCorvaneId}
        />
      </StoreSection>
    </UnseenPlace>
  );
}
