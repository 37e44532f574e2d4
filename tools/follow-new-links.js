// Android starts an app that it has ended once more with the link or notification of the last start, and hands over only
// then what was pressed now. Whoever asks what opened the app gets it from the activity's intent.
const {withMainActivity} = require('expo/config-plugins');

const additions = {
  'class MainActivity : ReactActivity() {': `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  'override fun onCreate(savedInstanceState: Bundle?) {': `
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`,
};

module.exports = config =>
  withMainActivity(config, given => {
    for (const [place, code] of Object.entries(additions)) {
      const {contents} = given.modResults;
      if (!contents.includes(place)) throw new Error(`The generated MainActivity lacks "${place}"`);
      given.modResults.contents = contents.replace(place, found => found + code);
    }
    return given;
  });
