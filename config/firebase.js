/** Chooses a build's Firebase files: the operator's, else placeholders. Paths are relative to the project root. */
const fs = require('node:fs');

const PLIST = 'GoogleService-Info.plist';
const JSON_FILE = 'google-services.json';

/** Where an operator puts the files of the edition's own Firebase project. */
const firebaseFiles = (edition) => ({
  ios: `./config/firebase/${edition}/${PLIST}`,
  android: `./config/firebase/${edition}/${JSON_FILE}`,
});

/** Writes the placeholder plist. Its values are well-formed, or Firebase would crash the app at launch. */
const placeholderPlist = (edition, bundleId) => {
  const file = `./.generated/${edition}/${PLIST}`;
  const text = fs.readFileSync(`./config/firebase/${PLIST}`, 'utf8').replace('com.example.dmu', bundleId);
  fs.mkdirSync(`./.generated/${edition}`, { recursive: true });
  if (!fs.existsSync(file) || fs.readFileSync(file, 'utf8') !== text) fs.writeFileSync(file, text);
  return file;
};

/** @returns {{ ios: string, android: string }} */
const firebaseFilesFor = (edition, bundleId) => {
  const own = firebaseFiles(edition);
  return {
    ios: fs.existsSync(own.ios) ? own.ios : placeholderPlist(edition, bundleId),
    android: fs.existsSync(own.android) ? own.android : `./config/firebase/${JSON_FILE}`,
  };
};

module.exports = { firebaseFiles, firebaseFilesFor };
