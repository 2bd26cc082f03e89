const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Smaller bundle: an escaped Cyrillic letter takes six bytes instead of two.
config.transformer.minifierConfig.output.ascii_only = false;

// The browser build contains the app configuration, which is not part of Metro's cache key. Without this
// line a changed setting would have no effect until the cache is cleared.
const { exp } = getConfig(__dirname, { isPublicConfig: true, skipSDKVersionRequirement: true });
config.cacheVersion = JSON.stringify(exp);

// Faster start: evaluate a module when it is first used, not when it is imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Production builds must not contain the connection to the simulated car or the developer tools.
if (process.env.REACT_PROD_MODE === 'true') {
  const withoutDeveloperModules = (name) =>
    name
      .replace(/\/sandboxRelay$/, '/noRelay')
      .replace(/\/developer\/(DeveloperStack|logTap|routesByName)$/, '/developer/noDeveloperTools');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, withoutDeveloperModules(name), platform);
}

module.exports = config;
