const { AndroidConfig } = require('expo/config-plugins');

/** With the template's 512 MB of metaspace, Gradle runs out of memory while it checks a release. */
module.exports = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  { propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4g -XX:MaxMetaspaceSize=1g' },
]);
