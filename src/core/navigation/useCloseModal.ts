import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';

/** Gives the function with which a page leaves the modal that holds it, whatever lies above or beneath the modal. */
export function useCloseModal() {
  const navigation = useNavigation();
  return {
    closeModal() {
      const modal: NavigationProp<ParamListBase> = navigation.getParent() ?? navigation;
      modal.dispatch({ ...StackActions.pop(), target: modal.getState().key });
    },
  };
}
