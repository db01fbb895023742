// TODO(metrics facade): the calls are final, their sending is not built yet.
type Attributes = Record<string, unknown>;

export function increment(_name: string, _attributes?: Attributes, _immediately?: boolean) {}
export function distribution(
  _name: string,
  _value: number,
  _attributes?: Attributes,
  _immediately?: boolean,
) {}
export function log(_message: unknown, _attributes?: Attributes, _immediately?: boolean) {}
export function healthCheck(_featureName: string, _immediately?: boolean) {}
export const timeStats = {
  startRecording(_name: string) {},
  reportRecording(_name: string, _attributes?: Attributes) {},
  dropRecording(_name: string) {},
};
