// Runs one of the project's commands: node scripts/run.js start
// Old versions of Node must be able to read this file, to say that they are too old.
var required = [20, 19, 4];
var present = process.versions.node.split('.').map(Number);

function isOlder(one, other) {
  var i = 0;
  while (i < 2 && one[i] === other[i]) i++;
  return one[i] < other[i];
}

function stop(error) {
  // What a person can mend is said in one line; anything else is our fault and keeps its trace.
  console.error(error.name === 'UserError' ? error.message : error);
  process.exit(1);
}

if (isOlder(present, required)) {
  console.error('Marsolv needs Node ' + required.join('.') + ' or newer; this is ' + process.version + '.');
  process.exit(1);
}

process.chdir(__dirname + '/..');
try {
  require('./installPackages.js').installPackages();
  require('tsx/cjs');
  require('./' + process.argv[2] + '.ts')
    .main(process.argv.slice(3))
    .catch(stop);
} catch (error) {
  stop(error);
}
