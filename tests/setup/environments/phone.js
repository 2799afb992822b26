// Gives the environment of the Android preset timers that end.
module.exports = require('./withEndingTimers')(require(require('jest-expo/android/jest-preset').testEnvironment));
