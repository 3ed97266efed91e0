import { useDispatch } from 'react-redux';
import { triggerSurvey } from '@/business/settings/settingsActions';

type SurveyTrigger = {
  /** One of the edition's `survicateEvents`. */
  actionName: string;
  /** Without it the event always counts. */
  additionalCheckCondition?: boolean;
};

/** Gives the function that may show a survey. It reads nothing here: a screen would be drawn anew at each survey. */
export function useSurvicateTriggerEvent({ actionName, additionalCheckCondition = true }: SurveyTrigger) {
  const dispatch = useDispatch();
  return {
    triggerEvent() {
      if (additionalCheckCondition) dispatch(triggerSurvey(actionName));
    },
  };
}
