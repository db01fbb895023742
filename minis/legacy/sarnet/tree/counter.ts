/** Gives the next whole number at each call, from 0 on. */
export function counter() {
  let next = 0;
  return () => next++;
}
