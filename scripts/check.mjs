// Types, lint and tests of one folder, in seconds: npm run check -- src/features/auth
import { spawnSync } from 'node:child_process';
import { relative } from 'node:path';

const folder = relative(process.cwd(), process.argv[2] ?? '.') || '.';
const run = (command, args) => spawnSync(`node_modules/.bin/${command}`, args, { encoding: 'utf8' });
const isOwn = (line) => folder === '.' || line.startsWith(`${folder}/`) || line.startsWith(`${folder}(`);

function checkTypes(project) {
  const { stdout, status } = run('tsc', ['-p', project, '--pretty', 'false']);
  const errors = stdout.split('\n').filter((line) => line.includes('error TS'));
  const own = errors.filter(isOwn);
  // A compiler that fails without naming a file has not checked anything.
  if (status !== 0 && errors.length === 0) own.push(stdout || `${project}: the compiler did not run`);
  return { name: `types (${project})`, problems: own.join('\n') };
}

function checkWith(name, command, args) {
  const { stdout, stderr, status } = run(command, args);
  return { name, problems: status === 0 ? '' : `${stdout}${stderr}` };
}

const isNode = /^(sandbox|e2e|scripts)\b/.test(folder);
const projects = isNode ? ['tsconfig.node.json'] : ['tsconfig.json', 'tsconfig.web.json'];
const checks = [
  ...projects.map((project) => () => checkTypes(project)),
  () => checkWith('lint', 'biome', ['check', '--error-on-warnings', folder]),
  () => checkWith('tests', 'jest', ['--maxWorkers=2', '--passWithNoTests', `${folder}/`.replace('./', '')]),
];

let failed = false;
for (const check of checks) {
  const { name, problems } = check();
  if (problems) failed = true;
  console.log(problems ? `${problems}\n✗ ${name}` : `✓ ${name}`);
}
process.exit(failed ? 1 : 0);
