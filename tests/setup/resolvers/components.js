// Resolves modules with React Native's Jest resolver, remembering absolute requests.
module.exports = require('./remember')(require('@react-native/jest-preset/jest/resolver'));
