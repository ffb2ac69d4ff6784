/*
 * Sets up linting for the repository: the recommended JavaScript and TypeScript sets, Angular
 * rules for src, and a check of which folder may import which. For that check, importRules sorts
 * the files under src/app by folder or by file category, and a list of policies then says which
 * types may be imported. Nothing is allowed by default, so a new kind of folder needs both an
 * element pattern and a policy. The entries are merged in order and later ones win for the same
 * file, which is why prettier stands last: it switches off rules that would quarrel with the
 * formatter.
 */
import eslint from '@eslint/js';
import angular from 'angular-eslint';
import prettier from 'eslint-config-prettier';
import boundaries from 'eslint-plugin-boundaries';
import tseslint from 'typescript-eslint';

// A feature's folders, lowest first: each may import itself and those before it, in any feature.
const ROAD = ['records', 'repositories', 'stores', 'services', 'components', 'pages'];
/**
 * The slice includes the folder itself: upTo('stores') gives records, repositories and stores. A
 * name that isn't in ROAD has index -1 and gives an empty list, so a typo here takes permissions
 * away without an error.
 */
const upTo = (folder) => ROAD.slice(0, ROAD.indexOf(folder) + 1);
/**
 * Builds one policy: files of the type from may import the types listed after it, and what no
 * policy lists stays forbidden.
 */
const may = (from, ...types) => ({
  from: { element: { type: from } },
  allow: { to: { element: { types } } },
});

// The assembly knows every folder; nobody knows it. A feature's routes name pages by import() only.
const ASSEMBLY = { file: { categories: 'assembly' } };
/**
 * Told by file name, since a routes file lies straight in its feature's folder and so in none of
 * the element folders.
 */
const ROUTES = { file: { categories: 'routes' } };

const importRules = {
  files: ['src/app/**/*.ts'],
  ignores: ['**/*.test.ts', '**/*.demo.ts'],
  plugins: { boundaries },
  settings: {
    'import/resolver': { node: { extensions: ['.ts', '.js'] } },
    'boundaries/dependency-nodes': ['import', 'export'], // import() stays free
    'boundaries/files': [
      { category: 'assembly', pattern: 'src/app/*.ts' },
      { category: 'routes', pattern: 'src/app/*/*.routes.ts' },
    ],
    'boundaries/elements': [
      { type: 'core', pattern: 'src/app/core/*' },
      { type: 'components', pattern: 'src/app/ui/shell' },
      { type: 'ui', pattern: 'src/app/ui/*' },
      { type: 'stubs', pattern: 'src/app/stub-backend' },
      { type: 'pages', pattern: 'src/app/*/pages/*' },
      ...['wire', ...ROAD.slice(0, -1)].map((type) => ({ type, pattern: `src/app/*/${type}` })),
    ],
  },
  rules: {
    'boundaries/dependencies': [
      'error',
      {
        default: 'disallow',
        policies: [
          { from: ROUTES, allow: { to: { element: { type: 'core' } } } },
          { from: ASSEMBLY, allow: { to: [ASSEMBLY, ROUTES, { element: { type: '*' } }] } },
          may('pages', ...upTo('components'), 'core', 'ui'),
          may('components', ...upTo('components'), 'core', 'ui'),
          may('services', ...upTo('services'), 'core', 'ui'),
          may('stores', ...upTo('stores'), 'core', 'ui'),
          may('repositories', 'repositories', 'records', 'core'),
          may('records', 'repositories', 'records', 'core'),
          may('wire', 'wire', ...upTo('components'), 'core', 'ui'),
          may('stubs', 'stubs', 'wire', ...upTo('components'), 'core', 'ui'),
          may('ui', 'ui', 'core', 'records'),
          may('core', 'core', 'records', 'repositories'),
        ],
      },
    ],
  },
};

/**
 * The first entry must hold nothing but ignores: with any other key beside it, it would no longer
 * shut these folders out for all entries. processInlineTemplates hands templates written inside
 * components to the HTML rules as well.
 */
export default tseslint.config(
  {
    ignores: [
      'www/',
      '.angular/',
      'e2e/.builds/',
      'node_modules/',
      'playwright-report/',
      'test-results/',
      'android/',
      'ios/',
    ],
  },
  eslint.configs.recommended,
  ...tseslint.configs.recommended,
  {
    files: ['src/**/*.ts'],
    extends: [...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-selector': [
        'error',
        { type: 'element', prefix: 'app', style: 'kebab-case' },
      ],
      '@angular-eslint/directive-selector': [
        'error',
        { type: 'attribute', prefix: 'app', style: 'camelCase' },
      ],
      '@angular-eslint/prefer-on-push-component-change-detection': 'off', // OnPush is the framework's default
      '@typescript-eslint/explicit-function-return-type': ['error', { allowExpressions: true }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      'no-restricted-imports': [
        'error',
        { name: '@ionic/angular', message: "Take each part by its own path: '@ionic/angular/ion-item'." },
        { name: '@ionic/core', message: "Take each part by its own path: '@ionic/angular/ion-item'." },
        {
          name: '@ionic/angular/modal-controller',
          message: 'Take it from ui/modal/modal-controller.ts: the app starts without it.',
        },
        { name: 'date-fns', message: "Take each function by its own path: 'date-fns/format'." },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'MemberExpression[property.name=/^bypassSecurityTrust/]',
          message: 'Markup from outside goes through the pipe safeHtml; nothing else is marked as trusted.',
        },
      ],
      'no-console': ['error', { allow: ['debug', 'warn', 'error'] }],
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
  },
  importRules,
  {
    files: ['e2e/**/*.ts'],
    rules: { 'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }] }, // fixtures that need none
  },
  {
    files: ['**/*.js', '**/*.mjs', '.dependency-cruiser.cjs'],
    languageOptions: { globals: { process: 'readonly', console: 'readonly', module: 'writable' } },
  },
  prettier,
);
