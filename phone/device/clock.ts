/** Timers and React's scheduler. What they call runs as the application's own code does, by `run`. */
export function createClock(run: (callback: () => unknown) => unknown) {
  // The application holds only plain numbers, while Node.js's own timer objects stay here, where
  // stop can reach them.
  const timers = new Map<number, NodeJS.Timeout>();
  let count = 0;
  // An unknown or finished id does nothing, so cancelling twice is harmless.
  const cancel = (id: number) => {
    clearTimeout(timers.get(id));
    timers.delete(id);
  };
  const starter =
    (start: typeof setTimeout | typeof setInterval) =>
    (callback: (...args: unknown[]) => unknown, delay?: number, ...args: unknown[]): number => {
      count += 1;
      const id = count;
      const ring = () => {
        // A timeout rings once and is forgotten before its callback runs. An interval keeps its
        // entry until it is cancelled.
        if (start === setTimeout) timers.delete(id);
        run(() => callback(...args));
      };
      timers.set(id, start(ring, delay));
      return id;
    };
  const later = starter(setTimeout);

  type Task = { callback: ((isLate: boolean) => unknown) | null };
  const tasks = new Set<Task>();
  function schedule(level: number, callback: Task['callback']): Task {
    const task: Task = { callback };
    tasks.add(task);
    setImmediate(() => {
      // The task leaves the set and its continuation joins it within one turn, so nothing that
      // waits for isIdle sees a gap between the two. A callback that throws gives undefined by way
      // of run, and so has no continuation.
      tasks.delete(task);
      const more = task.callback && run(() => task.callback?.(false));
      if (typeof more === 'function') schedule(level, more as Task['callback']);
    });
    return task;
  }

  return {
    later,
    cancel,
    globals: {
      setTimeout: later,
      setInterval: starter(setInterval),
      clearTimeout: cancel,
      clearInterval: cancel,
      requestAnimationFrame: (callback: (time: number) => void) =>
        later(() => callback(performance.now()), 16),
      cancelAnimationFrame: cancel,
      nativePerformanceNow: () => performance.now(),
      nativeRuntimeScheduler: {
        unstable_ImmediatePriority: 1,
        unstable_UserBlockingPriority: 2,
        unstable_NormalPriority: 3,
        unstable_LowPriority: 4,
        unstable_IdlePriority: 5,
        unstable_getCurrentPriorityLevel: () => 3,
        unstable_now: () => performance.now(),
        unstable_requestPaint() {},
        unstable_shouldYield: () => false,
        unstable_scheduleCallback: schedule,
        unstable_cancelCallback(task: Task) {
          // The task stays in the set until its turn comes, and is then skipped. Until that moment
          // isIdle is still false.
          task.callback = null;
        },
      },
    },
    // Pending timers don't count here, since an interval would keep the phone busy for good.
    isIdle: () => tasks.size === 0,
    stop: () => timers.forEach(clearTimeout),
  };
}
