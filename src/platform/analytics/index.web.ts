/** Product analytics are a phone's matter: the browser sends none. */
export const analytics = {
  start() {},
  async setUserId(_id: string) {},
  async logEvent(_name: string, _properties: Record<string, unknown>) {},
  async setUserProperties(_properties: Record<string, unknown>) {},
};
