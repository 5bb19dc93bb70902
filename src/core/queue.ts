/** What is put into it is done one after the other, whatever becomes of the former. */
export function queue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Value>(task: () => Promise<Value>): Promise<Value> => {
    const next = last.then(task, task);
    last = next;
    return next;
  };
}
