// Leaves finding modules to the runner's default resolver, remembering absolute requests.
module.exports = require('./remember')((request, options) => options.defaultResolver(request, options));
