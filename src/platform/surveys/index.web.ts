/**
 * Takes the survey calls in the browser and shows nothing.
 */
export const surveys = {
  identify(_userId: string, _traits: Record<string, string>) {},
  start() {},
  invoke(_eventName: string) {},
};
