import { Path, Svg } from "react-native-svg";

const WIDTH = 43;
const HEIGHT = 14;

/** The app's name, as it stands on what is shared. */
export const TovoLogo = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * HEIGHT) / WIDTH} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} fill="none">
    <Path
      d="M3.8 1.2v7.6a4 4 0 0 0 8 0M1.2 4.8h8M23 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM25.2 4.8l3.5 8l3.5-8M41.8 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0Z"
      stroke="#5433EB"
      strokeWidth={2.3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
