import { act, screen } from "@testing-library/react-native";
import MapView, { Marker } from "react-native-maps";
import { renderApp } from "@/testing/renderApp";
import { TrackerMap } from "./TrackerMap";
import { getTrackingCoordinates, uniqueTrackingCoordinates } from "./trackerSelectors";

const a = { latitude: 45.52, longitude: -122.68 };
const b = { latitude: 44.94, longitude: -123.04 };
const c = { latitude: 51.5, longitude: 0 };
const nearA = { latitude: 45.5199, longitude: -122.6801 };

test.each([
  ["each stay once", [a, nearA, b, a], [a, b, a]],
  ["without unknown places", [null, { latitude: null, longitude: 3 }, c, a], [a]],
  ["on the meridian", [{ latitude: 51.5, longitude: 0.001 }], [c]],
])("the way of a package: %s", (_, positions, way) => {
  expect(getTrackingCoordinates(positions)).toEqual(way);
});

test("a way that crosses itself keeps its end", () => {
  expect(uniqueTrackingCoordinates([a, b, a, c, b])).toEqual([a, c, b]);
  expect(uniqueTrackingCoordinates([])).toEqual([]);
});

test("the map shows where a package was, and the package itself to who looks closer", async () => {
  const draw = ({ children }: { children?: unknown }) => children;
  const map = jest.mocked(MapView as unknown as typeof draw).mockImplementation(draw);
  jest.mocked(Marker as unknown as typeof draw).mockImplementation(draw);
  await renderApp(<TrackerMap center={a} positions={[b, nearA]} isInteractive />);
  expect(screen.getAllByTestId("StaticMarker")).toHaveLength(1);
  const zoomTo = (longitudeDelta: number) => {
    const [props] = map.mock.lastCall as unknown as [{ onRegionChange: (region: object) => void }];
    return act(async () => props.onRegionChange({ longitudeDelta }));
  };
  expect(screen.queryByTestId("LargeZoomedMarker")).toBeNull();
  await zoomTo(0.01);
  screen.getByTestId("LargeZoomedMarker");
  await zoomTo(0.1);
  expect(screen.queryByTestId("LargeZoomedMarker")).toBeNull();
});
