/**
 * Takes events and user ids in the browser and drops them.
 */
export const milestones = {
  async logEvent(_name: string, _parameters: Record<string, string>) {},
  async setUserId(_id: string) {},
};
