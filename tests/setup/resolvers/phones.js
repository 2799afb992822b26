// Resolves modules with Reanimated's Jest resolver, remembering absolute requests.
module.exports = require('./remember')(require('react-native-reanimated/jest/resolver'));
