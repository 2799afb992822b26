const {isAbsolute} = require('node:path');

/**
 * The runner remembers where a module lies, but not for those that are imported by `@/`: it looks on the disk anew for each import of each
 * test file, and of each device that a test starts.
 */
module.exports = (resolve) => {
    const places = new Map();
    return (request, options) => {
        if (!isAbsolute(request)) {
            return resolve(request, options);
        }
        const key = `${options.extensions} ${options.conditions} ${request}`;
        const known = places.get(key);
        if (known) {
            return known;
        }
        const place = resolve(request, options);
        places.set(key, place);
        return place;
    };
};
