type SurveyTrigger = {
  /** One of the edition's `survicateEvents`. */
  actionName: string;
  /** Without it the event always counts. */
  additionalCheckCondition?: boolean;
};

const doNothing = () => {};

/** STAND-IN useSurvicateTriggerEvent: gives the function that may show a survey, for now without effect. */
export function useSurvicateTriggerEvent(_trigger: SurveyTrigger) {
  return { triggerEvent: doNothing };
}
