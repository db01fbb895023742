import { t } from "@/core/i18n/translator";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";

interface Props {
  videoMuted: boolean;
  onToggleMute: () => void;
}

export const HeaderMuteAction = ({ videoMuted, onToggleMute }: Props) => (
  <HeaderButton
    icon={videoMuted ? "volume-off" : "volume-full"}
    iconSize="l"
    color="text"
    accessibilityLabel={t(videoMuted ? "SectionHeader.UnmuteVideo" : "SectionHeader.MuteVideo")}
    onPress={onToggleMute}
  />
);
