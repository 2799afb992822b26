// The map library's worker cannot be bundled, and its style sheet would be put into the first page.
const {cpSync, existsSync} = require('node:fs');
const {dirname, join} = require('node:path');

function copyMapFiles(root) {
    const manifest = require.resolve('maplibre-gl/package.json');
    const built = join(dirname(manifest), 'dist');
    const folder = join(root, 'public/vendor', `map-${require(manifest).version}`);
    if (!existsSync(join(folder, 'worker.js'))) {
        cpSync(join(built, 'maplibre-gl.css'), join(folder, 'map.css'));
        cpSync(join(built, 'maplibre-gl-worker.mjs'), join(folder, 'worker.js'));
    }
}

module.exports = {copyMapFiles};
