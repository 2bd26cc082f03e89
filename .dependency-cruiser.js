/** The order of the house: imports run towards what changes least. */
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
      comment: 'Break a cycle with a leaf file that both sides import.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    only(
      'platform-stands-alone',
      '^app/platform/',
      '^app/platform/',
      'The platform layer knows nothing of the app.',
    ),
    only('api-stands-alone', '^app/api/', '^app/api/', 'The sandbox loads these tables outside the app.'),
    only('app-ships-alone', '^app/', '^app/', 'What ships never reaches into the tools around it.'),
    {
      name: 'shell-is-on-top',
      comment: 'The shell puts the features together; only the files at the top of app/ import it.',
      severity: 'error',
      from: { path: '^app/(?!shell/)[^/]+/' },
      to: { path: '^app/shell/' },
    },
    {
      name: 'ground-knows-no-feature',
      comment: 'Features stand on ui, services and navigation, which take nothing but types from them.',
      severity: 'error',
      from: { path: '^app/(ui|services|navigation)/' },
      to: { path: '^app/features/' },
    },
    {
      name: 'clients-stand-in-the-registry',
      comment: 'One place shows which service is asked with the token and which without.',
      severity: 'error',
      from: { path: '^app/', pathNot: '^app/services/backend/registry/' },
      to: { path: '^app/services/backend/createApi' },
    },
    {
      name: 'root-is-imported-by-nobody',
      comment: 'The files at the top of app/ would bring the shell along.',
      severity: 'error',
      from: { path: '^app/[^/]+/' },
      to: { path: '^app/[^/]+$' },
    },
    {
      name: 'screens-are-private',
      comment: "A feature's screens are opened by route name; only its own files and routes.ts import them.",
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
      name: 'screens-are-named-by-their-routes',
      comment:
        "A feature's routes.ts says which screen a route or a tab shows; what screens share stands beside them.",
      severity: 'error',
      from: { path: '^app/features/', pathNot: '^app/features/[^/]+/(routes\\.ts$|screens/)' },
      to: { path: '^app/features/[^/]+/screens/' },
    },
    {
      name: 'garage-shows-its-tab',
      comment:
        'What a feature wants to know of the cars stands in features/cars; of the garage it takes what its tab shows.',
      severity: 'error',
      from: { path: '^app/features/', pathNot: '^app/features/garage/' },
      to: {
        path: '^app/features/garage/',
        pathNot: '^app/features/garage/(cards/|tab/|jobs/useAnnounceJob)',
      },
    },
    {
      name: 'cars-know-no-garage',
      comment: 'The data of the cars serves every feature, the garage first of all.',
      severity: 'error',
      from: { path: '^app/features/cars/' },
      to: { path: '^app/features/garage/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(dist|node_modules)/' },
    tsConfig: { fileName: 'tsconfig.json' },
    // Type-only imports vanish when the code runs and cannot form a cycle there.
    tsPreCompilationDeps: false,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.json'] },
  },
};
