// The gallery of controls: the app's own components, built with another first module and served by themselves.
import {createReadStream, existsSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {buildWebApp, root} from './project.mjs';

/**
 * Has the same variable and default as `buildGallery`, so that the server looks where the build
 * has written. Change both together.
 */
const FOLDER = join(root, process.env.GALLERY_FOLDER ?? 'dist/gallery');
const TYPES = {
    '.html': 'text/html',
    '.js': 'text/javascript',
    '.css': 'text/css',
    '.png': 'image/png',
    '.svg': 'image/svg+xml',
    '.ttf': 'font/ttf',
    '.ico': 'image/x-icon',
    '.json': 'application/json',
};

export const buildGallery = ({deadline} = {}) =>
    buildWebApp({force: true, deadline, folder: process.env.GALLERY_FOLDER ?? 'dist/gallery', env: {LEDGERRA_ENTRY: 'gallery'}});

/** Serves what `buildGallery` has built. */
export async function serveGallery(port = 0) {
    const home = join(FOLDER, 'index.html');
    if (!existsSync(home)) {
        throw new Error('The gallery has not been built. `npm run gallery:pictures` builds it, and so does `npm test`.');
    }
    const server = createServer((request, response) => {
        const path = join(FOLDER, normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://gallery').pathname)));
        // Whatever is no file gets the index page: `/` does, being a folder, and so does an
        // unknown path. A missing script therefore arrives as HTML with status 200, not as a 404.
        const file = path.startsWith(FOLDER) && existsSync(path) && statSync(path).isFile() ? path : home;
        response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream');
        createReadStream(file).pipe(response);
    });
    await new Promise((resolve) => server.listen(port, '127.0.0.1', resolve));
    return {address: `http://127.0.0.1:${server.address().port}/`, close: () => server.close()};
}
