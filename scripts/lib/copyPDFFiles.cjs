// What the PDF library fetches while it works cannot be bundled. Whatever lies in `public` is served beside the app.
const {cpSync, existsSync, mkdirSync} = require('node:fs');
const {dirname, join} = require('node:path');

function copyPDFFiles(root) {
    const manifest = require.resolve('pdfjs-dist/package.json');
    const library = dirname(manifest);
    const folder = join(root, 'public/vendor', `pdf-${require(manifest).version}`);
    // It comes last, so with it all is there. As `.js`, which every server knows.
    const worker = join(folder, 'worker.js');
    if (existsSync(worker)) {
        return;
    }
    mkdirSync(folder, {recursive: true});
    for (const name of ['wasm', 'standard_fonts', 'cmaps']) {
        cpSync(join(library, name), join(folder, name), {recursive: true});
    }
    cpSync(join(library, 'legacy/build/pdf.worker.min.mjs'), worker);
}

module.exports = {copyPDFFiles};
