import "@/app/texts";
import { NonReturnableReason, ReturnReason, ReturnStatus } from "@app/schema";
import { textNameOf } from "@/core/format/textNameOf";
import { t } from "@/core/i18n/translator";
import {
  getNonReturnableReason,
  getReturnDetailsInfoSubtitle,
  getReturnDetailsInfoTitle,
  getReturnReason,
  getReturnStatusBarTitle,
  getReturnTitle,
  getShortReturnTitle,
  getStatusDescription,
  returnReasons,
} from "./returnTexts";

test("every state and reason of a return has its words", () => {
  const statuses = [...Object.values(ReturnStatus), undefined, "NEWER" as ReturnStatus];
  const texts = [
    ...[getReturnTitle, getShortReturnTitle, getReturnStatusBarTitle, getStatusDescription].flatMap(
      (textOf) => statuses.map(textOf),
    ),
    ...statuses.flatMap((status) => [
      getReturnDetailsInfoTitle(status, "Wren"),
      getReturnDetailsInfoSubtitle({ status }),
    ]),
    ...Object.values(ReturnReason).map(getReturnReason),
    ...Object.values(NonReturnableReason).map(getNonReturnableReason),
    ...returnReasons.map((reason) => t(`RequestReturn.ReturnReasonOptions.${textNameOf(reason)}`)),
  ];
  expect(texts.filter((text) => /missing|\.\w+\./i.test(String(text)))).toEqual([]);
  expect(getReturnTitle(undefined)).toBe(getReturnTitle(ReturnStatus.REQUESTED));
  expect(getStatusDescription(ReturnStatus.DECLINED)).toBe(getStatusDescription(ReturnStatus.CLOSED));
  expect(getReturnDetailsInfoTitle(ReturnStatus.DECLINED, "Wren")).toBeUndefined();
  expect(getReturnReason(ReturnReason.SIZE_TOO_LARGE)).toBe("Reason: too large");
});
