/**
 * Puts off an action until no call has come for a while, and then runs it for the last one. The promises of the calls
 * before never settle: nobody wants their result any more.
 */
export function runLast<Argument, Result>(action: (argument: Argument) => Promise<Result>, pause: number) {
  let timer: ReturnType<typeof setTimeout>;
  return (argument: Argument) =>
    new Promise<Result>((resolve, reject) => {
      clearTimeout(timer);
      timer = setTimeout(() => action(argument).then(resolve, reject), pause);
    });
}
