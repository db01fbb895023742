/** Films and sounds are asked for in parts: browsers can't wind them otherwise, and iPhones don't play them. */
export async function partOf(answer: Response, range: string | null) {
  answer.headers.set("accept-ranges", "bytes");
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range ?? "") ?? [];
  if (!from && !to) return answer;
  const whole = Buffer.from(await answer.arrayBuffer());
  const start = from ? Number(from) : Math.max(0, whole.length - Number(to));
  const end = from && to ? Math.min(Number(to) + 1, whole.length) : whole.length;
  if (start >= end) {
    return new Response(null, { status: 416, headers: { "content-range": `bytes */${whole.length}` } });
  }
  answer.headers.set("content-range", `bytes ${start}-${end - 1}/${whole.length}`);
  answer.headers.set("content-length", String(end - start));
  return new Response(whole.subarray(start, end), { status: 206, headers: answer.headers });
}
