/** Files in `from` may import only files in `allowed`. Tests are free. */
const only = (name, from, allowed, comment) => ({
  name,
  comment,
  severity: 'error',
  from: { path: from, pathNot: '\\.test\\.tsx?$' },
  to: { path: '^(app|sandbox|e2e|scripts)/', pathNot: allowed },
});

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      comment: 'Move the shared code to a file that both sides import.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    only(
      'platform-imports-only-platform',
      '^app/platform/',
      '^app/platform/',
      'The platform layer must not depend on the rest of the app.',
    ),
    only('api-imports-only-api', '^app/api/', '^app/api/', 'The sandbox loads these files outside the app.'),
    only(
      'app-imports-only-app',
      '^app/',
      '^app/',
      'The released app must not import the sandbox, the journeys or the scripts.',
    ),
    {
      name: 'only-root-files-import-the-shell',
      comment: 'The shell connects the features, so only the files directly in app/ import it.',
      severity: 'error',
      from: { path: '^app/(?!shell/)[^/]+/' },
      to: { path: '^app/shell/' },
    },
    {
      name: 'shared-layers-import-no-feature',
      comment: 'All features use ui, services and navigation, so these import only types from features.',
      severity: 'error',
      from: { path: '^app/(ui|services|navigation)/' },
      to: { path: '^app/features/' },
    },
    {
      name: 'only-the-registry-creates-clients',
      comment: 'The registry shows in one place which services receive the access token.',
      severity: 'error',
      from: { path: '^app/', pathNot: '^app/services/backend/registry/' },
      to: { path: '^app/services/backend/createApi' },
    },
    {
      name: 'no-imports-of-root-files',
      comment: 'The files directly in app/ import the shell.',
      severity: 'error',
      from: { path: '^app/[^/]+/' },
      to: { path: '^app/[^/]+$' },
    },
    {
      name: 'screens-are-private',
      comment: 'Open the screen of another feature by its route name.',
      severity: 'error',
      from: { path: '^app/(?!features/)' },
      to: { path: '^app/features/[^/]+/screens/' },
    },
    {
      name: 'screens-are-private-to-their-feature',
      severity: 'error',
      from: { path: '^app/features/([^/]+)/' },
      to: { path: '^app/features/[^/]+/screens/', pathNot: '^app/features/$1/' },
    },
    {
      name: 'only-routes-import-screens',
      comment:
        "A feature's routes.ts maps routes and tabs to screens. Move shared code out of the screens folder.",
      severity: 'error',
      from: { path: '^app/features/', pathNot: '^app/features/[^/]+/(routes\\.ts$|screens/)' },
      to: { path: '^app/features/[^/]+/screens/' },
    },
    {
      name: 'garage-is-private-except-its-tab',
      comment: 'Use features/cars for data about cars. From the garage, import only the content of its tab.',
      severity: 'error',
      from: { path: '^app/features/', pathNot: '^app/features/garage/' },
      to: {
        path: '^app/features/garage/',
        pathNot: '^app/features/garage/(cards/|tab/|jobs/useAnnounceJob)',
      },
    },
    {
      name: 'cars-import-no-garage',
      comment: 'All features use the data of the cars, so it must not depend on the garage.',
      severity: 'error',
      from: { path: '^app/features/cars/' },
      to: { path: '^app/features/garage/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(dist|node_modules)/' },
    tsConfig: { fileName: 'tsconfig.json' },
    // Type-only imports are removed at build time and cannot form a cycle.
    tsPreCompilationDeps: false,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.json'] },
  },
};
