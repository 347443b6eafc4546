const fs = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/**
 * Files that must not get onto another phone. The secure store's file is useless there, because its key never leaves the
 * phone, and every read of it would fail. With the attribution kit's data, a new phone would not count as an install.
 */
const EXCLUDED = `
    <exclude domain="file" path="datastore/RN_KEYCHAIN.preferences_pb"/>
    <exclude domain="sharedpref" path="RN_KEYCHAIN.xml"/>
    <exclude domain="sharedpref" path="appsflyer-data.xml"/>`;

/** By attribute of the manifest: up to Android 11, and from Android 12 on. */
const RULES = {
  fullBackupContent: ['backup_rules', `<full-backup-content>${EXCLUDED}\n</full-backup-content>\n`],
  dataExtractionRules: [
    'data_extraction_rules',
    `<data-extraction-rules>
  <cloud-backup>${EXCLUDED}
  </cloud-backup>
  <device-transfer>${EXCLUDED}
  </device-transfer>
</data-extraction-rules>
`,
  ],
};

const withRuleFiles = (config) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const folder = path.join(changed.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      fs.mkdirSync(folder, { recursive: true });
      for (const [name, text] of Object.values(RULES)) fs.writeFileSync(path.join(folder, `${name}.xml`), text);
      return changed;
    },
  ]);

/** Says what Android's backups leave out. Everything else comes along, records of unfinished purchases too. */
module.exports = (config) =>
  withAndroidManifest(withRuleFiles(config), (changed) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(changed.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$;
    for (const [attribute, [name]] of Object.entries(RULES)) application[`android:${attribute}`] = `@xml/${name}`;
    // The attribution kit's compiled manifest has rules of its own, and the build would refuse to choose.
    const replaced = application['tools:replace']?.split(',') ?? [];
    const ours = Object.keys(RULES).map((attribute) => `android:${attribute}`);
    application['tools:replace'] = [...new Set([...replaced, ...ours])].join(',');
    return changed;
  });
