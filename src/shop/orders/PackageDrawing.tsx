import { Path, Svg } from "react-native-svg";

/** Of cardboard, in every theme. */
const CARDBOARD = { top: "#F0CFA0", left: "#DDAE74", right: "#C79458", tape: "#FBEBD3" };

/** A package without anything behind it. */
export const PackageDrawing = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 86 86" fill="none">
    <Path d="M43 14L71 27L43 40L15 27Z" fill={CARDBOARD.top} />
    <Path d="M15 27L43 40V73L15 60Z" fill={CARDBOARD.left} />
    <Path d="M71 27L43 40V73L71 60Z" fill={CARDBOARD.right} />
    <Path d="M25 22.500L53 35.500V46L61 42.300V31.800L33 18.800Z" fill={CARDBOARD.tape} />
  </Svg>
);
