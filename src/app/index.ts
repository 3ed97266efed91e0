import 'react-native-gesture-handler';
import { App } from '@/app/App';
import { logException } from '@/core/errors/logging';
import { isRooted } from '@/platform/device-integrity';
import { exit, launch } from '@/platform/launch';

function isRejected(): boolean {
  try {
    return isRooted();
  } catch (error) {
    // A phone that can't be checked is not thereby a bad one.
    logException(error);
    return false;
  }
}

// Phones look for the root component as soon as this code has run: nothing here may wait.
if (isRejected()) exit();
else launch(App);
