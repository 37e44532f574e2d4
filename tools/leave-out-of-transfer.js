// Without its own rules, Android hands an app's data to the owner's next phone even where it may not be backed up.
const {mkdirSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {AndroidConfig, withAndroidManifest, withDangerousMod} = require('expo/config-plugins');

const everything = ['root', 'file', 'database', 'sharedpref', 'external']
  .map(domain => `<exclude domain="${domain}" path="." />`)
  .join('');
/**
 * Cloud backup and transfer to another phone have separate sections, so the exclusions stand in
 * both.
 */
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules><cloud-backup>${everything}</cloud-backup><device-transfer>${everything}</device-transfer></data-extraction-rules>
`;

module.exports = config => {
  const named = withAndroidManifest(config, given => {
    const {$: application} = AndroidConfig.Manifest.getMainApplicationOrThrow(given.modResults);
    // Has to match the name of the file written below, without its extension, or the resource is
    // not found when the app is built.
    application['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return given;
  });
  // Builds on named, not config, so that the result carries both changes.
  return withDangerousMod(named, [
    'android',
    given => {
      const folder = join(given.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      // Creates missing parent folders too, and does not fail when the folder is already there.
      mkdirSync(folder, {recursive: true});
      writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
      return given;
    },
  ]);
};
