// What opened the app is read from the activity's intent. Android starts an app that it has ended once more with the link or
// notification of the last start, and hands over only then what was pressed now. And an app that begins anew by itself, after
// a flight, would read once more what has opened it long ago.
const {withMainActivity} = require('expo/config-plugins');

const changes = {
  'class MainActivity : ReactActivity() {': `class MainActivity : ReactActivity() {
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  'override fun onCreate(savedInstanceState: Bundle?) {': `override fun onCreate(savedInstanceState: Bundle?) {
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`,
  'override fun getMainComponentName(): String = "main"': `override fun getMainComponentName(): String = "main"

  override fun onStop() {
    super.onStop()
    setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
  }`,
  // "Back" would close an activity that a notification has opened while the code runs on, and that asks only once.
  'if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R) {': 'if (isTaskRoot) {',
};

module.exports = config =>
  withMainActivity(config, given => {
    for (const [found, wanted] of Object.entries(changes)) {
      const {contents} = given.modResults;
      if (contents.includes(wanted)) continue; // a project that was generated before
      if (!contents.includes(found)) throw new Error(`The generated MainActivity lacks "${found}"`);
      given.modResults.contents = contents.replace(found, () => wanted);
    }
    return given;
  });
