import { screen, waitFor } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { SvgUriWithCache } from "./SvgUriWithCache";

const answer = (text: string, status = 200) => new Response(text, { status });
const drawing = (id: string) => `<svg viewBox="0 0 4 4"><path testID="${id}" d="M0 0h4"/></svg>`;

const logo = (path: string, onError?: (error: unknown) => void) => (
  <SvgUriWithCache uri={`http://localhost/${path}`} onError={onError} />
);

test("a drawing shows at once where it was drawn before", async () => {
  const first = await renderApp(logo("a.svg"), { network: { "/a.svg": answer(drawing("a")) } });
  await screen.findByTestId("a");
  await first.unmount();
  const { requests } = await renderApp(logo("a.svg"));
  screen.getByTestId("a");
  expect(requests.map(({ name }) => name)).not.toContain("/a.svg");
});

test("a drawing that comes after another one was wanted isn't drawn", async () => {
  let sendLate = (_: Response) => {};
  const late = new Promise<Response>((resolve) => {
    sendLate = resolve;
  });
  const { rerender } = await renderApp(logo("late.svg"), {
    network: { "/late.svg": () => late, "/next.svg": answer(drawing("next")) },
  });
  await rerender(logo("next.svg"));
  await screen.findByTestId("next");
  sendLate(answer(drawing("late")));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(screen.queryByTestId("late")).toBeNull();
});

test("drawings with the same ids are painted with their own gradients", async () => {
  const painted = (testID: string) =>
    answer(
      `<svg><linearGradient id="a"><stop/></linearGradient><path testID="${testID}" d="M0 0h4" fill="url(#a)"/></svg>`,
    );
  const network = { "/sun.svg": painted("sun"), "/sea.svg": painted("sea") };
  await renderApp(
    <>
      {logo("sun.svg")}
      {logo("sea.svg")}
    </>,
    { network },
  );
  const [sun, sea] = [await screen.findByTestId("sun"), await screen.findByTestId("sea")];
  expect(sun.props.fill.brushRef).not.toBe(sea.props.fill.brushRef);
});

test.each([
  ["broken", answer("<html><p>Sorry</html>"), 0],
  ["missing", answer("<error/>", 404), 1],
])("a %s drawing is asked for again by the next view", async (path, response, failures) => {
  const failed = jest.fn();
  const network = { [`/${path}`]: response };
  const first = await renderApp(logo(path, failed), { network });
  await waitFor(() => expect(first.requests.map(({ name }) => name)).toContain(`/${path}`));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(failed).toHaveBeenCalledTimes(failures);
  await first.unmount();
  await renderApp(logo(path), { network: { [`/${path}`]: answer(drawing(path)) } });
  await screen.findByTestId(path);
});
