import { SETTINGS } from '@/settings';

type Survicate = typeof import('@survicate/react-native-survicate').default;

const survicate = (): Survicate | undefined =>
  SETTINGS.SURVICATE_WORKSPACE_KEY ? require('@survicate/react-native-survicate').default : undefined;

/** In-app surveys. Without a key nothing is loaded and nobody is asked. */
export const surveys = {
  identify(userId: string, traits: Record<string, string>) {
    const client = survicate();
    client?.setUserId(userId);
    for (const [name, value] of Object.entries(traits)) client?.setUserTrait(name, value);
  },
  start() {
    const client = survicate();
    client?.setWorkspaceKey(SETTINGS.SURVICATE_WORKSPACE_KEY as string);
    client?.initializeSdk();
  },
  /** Shows the survey that the service has for this event, if any. */
  invoke(eventName: string) {
    survicate()?.invokeEvent(eventName);
  },
};
