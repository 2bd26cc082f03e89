const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Escaped, a Russian letter takes six characters in place of two.
config.transformer.minifierConfig.output.ascii_only = false;

// The browser's code carries the app configuration, which the cache knows nothing of: without this a
// changed setting would wait for somebody to clear the cache.
const { exp } = getConfig(__dirname, { isPublicConfig: true, skipSDKVersionRequirement: true });
config.cacheVersion = JSON.stringify(exp);

// A module is evaluated when it is first used, not when a file that may need it loads: a quicker start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// No production build may hold the way to the sandbox's simulated car, or the developers' tools.
if (process.env.REACT_PROD_MODE === 'true') {
  const toReleased = (name) =>
    name
      .replace(/\/sandboxRelay$/, '/noRelay')
      .replace(/\/developer\/(DeveloperStack|logTap|routesByName)$/, '/developer/noDeveloperTools');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, toReleased(name), platform);
}

module.exports = config;
