/** What the app sends to the back-end and to the analytics services, as Apple's privacy manifest names it. */
const FUNCTION = ['AppFunctionality'];
const MEASURED = ['AppFunctionality', 'Analytics', 'ThirdPartyAdvertising'];

/** Data linked with other companies' data, which is what the player allows or refuses in the tracking question. */
const TRACKED = {
  UserID: MEASURED,
  DeviceID: MEASURED,
  PurchaseHistory: [...MEASURED, 'ProductPersonalization'],
  ProductInteraction: [...MEASURED, 'ProductPersonalization'],
};
const UNTRACKED = {
  EmailAddress: ['AppFunctionality', 'DeveloperAdvertising'], // players may agree to receive offers
  Name: FUNCTION,
  PhoneNumber: FUNCTION,
  PhysicalAddress: FUNCTION,
  OtherDataTypes: FUNCTION, // date of birth and document numbers, for cards and identity checks
  GameplayContent: FUNCTION,
  CustomerSupport: FUNCTION,
  CrashData: FUNCTION,
  PerformanceData: ['Analytics'],
  OtherDiagnosticData: ['Analytics'],
};

const entriesOf = (table, isTracked) =>
  Object.entries(table).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: isTracked,
    NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
  }));

/** iOS blocks the tracking domains until the player allows tracking. @param {string} domains separated by commas */
const privacyManifest = (domains) => ({
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: domains.split(',').map((domain) => domain.trim()),
  NSPrivacyCollectedDataTypes: [...entriesOf(TRACKED, true), ...entriesOf(UNTRACKED, false)],
});

module.exports = { privacyManifest };
