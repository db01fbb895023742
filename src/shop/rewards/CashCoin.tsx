import { useId } from "react";
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";
import { silentDrawing } from "@/core/lib/hideFromAccessibility";
import { Palette } from "@/core/theme/palette";
import { handDrawn } from "@/shared/components/icons/handDrawn";
import { useTheme } from "@/shared/components/theme/theme";

const { Grayscale, Purple } = Palette;

const looks = {
  light: { face: [Purple.L30, Purple.P40], rim: Purple.D50, mark: Grayscale.L0 },
  dark: { face: [Purple.P40, Purple.D60], rim: Purple.D80, mark: Purple.L15 },
  expired: { face: [Grayscale.L15, Grayscale.L20], rim: Grayscale.L30, mark: Grayscale.L2 },
} as const;

interface Props {
  /** Points. */
  size: number;
  /** Grey: what is gone. */
  isExpired?: boolean;
}

/** The coin that stands for cash rewards. What it says is written beside it. */
export function CashCoin({ size, isExpired = false }: Props) {
  const { type } = useTheme();
  const id = useId().replace(/\W/g, "");
  const { face, rim, mark } = looks[isExpired ? "expired" : type];
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" {...silentDrawing}>
      <Defs>
        <LinearGradient id={id} x1={0.2} y1={0} x2={0.8} y2={1}>
          <Stop offset={0} stopColor={face[0]} />
          <Stop offset={1} stopColor={face[1]} />
        </LinearGradient>
      </Defs>
      <Circle cx={128} cy={128} r={124} fill={rim} />
      <Circle cx={128} cy={120} r={116} fill={`url(#${id})`} />
      <Circle cx={128} cy={120} r={92} fill="none" stroke={mark} strokeOpacity={0.35} strokeWidth={8} />
      <Path d={handDrawn["tovo-logo"].shapes} fill={mark} transform="translate(52.2 44.2) scale(0.592)" />
    </Svg>
  );
}
