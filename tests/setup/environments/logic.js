// Jest's own: the package of that name at the top is an older one, which the toolkit brings.
const {TestEnvironment} = require(require.resolve('jest-environment-node', {paths: [require.resolve('jest-config')]}));

module.exports = require('./withEndingTimers')(TestEnvironment);
