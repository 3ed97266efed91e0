// Keeps balance and IBAN out of Android's list of open applications: the white cover is drawn too late for its picture.
// The customer's own screenshots stay possible.
const { withMainActivity } = require('expo/config-plugins');
const { replaceCode } = require('./replaceCode');

const IMPORTS = 'import android.os.Bundle\n';
const CLASS = 'class MainActivity : ReactActivity() {\n';
const CREATED = '    super.onCreate(null)\n';

// Before Android 13 there is no such switch, but of a secure window no picture is taken.
const METHODS = `  override fun onPause() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) window.addFlags(FLAG_SECURE)
    super.onPause()
  }

  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) window.clearFlags(FLAG_SECURE)
  }

`;
const SWITCH =
  '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)\n';

module.exports = (config) =>
  withMainActivity(config, (project) => {
    replaceCode(project, IMPORTS, `${IMPORTS}import android.view.WindowManager.LayoutParams.FLAG_SECURE\n`);
    replaceCode(project, CLASS, CLASS + METHODS);
    return replaceCode(project, CREATED, CREATED + SWITCH);
  });
