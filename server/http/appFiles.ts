import {existsSync, statSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {join, resolve, sep} from 'node:path';
import {getContentType, UNKNOWN_TYPE} from '../files/names';
import {chooseEncoding, type Encoding, pack, respond} from './respond';

/** Answers for the app's own pages. False when there is no such page. */
export type App = {respond: (request: IncomingMessage, response: ServerResponse, path: string) => Promise<boolean>};

type Packed = {modified: number; content: Uint8Array};

/** The bundler puts a hash of the content into these names, so a browser need never ask again. */
const HASHED_NAME = /[-.][0-9a-f]{8,}\.\w+$/i;
/** Files are packed once and sent often, and nearly a tenth smaller than in the quick way. */
const FILE_QUALITY = 6;
const TEXT_TYPE = /^(text|image\/svg|font\/ttf|font\/otf|application\/(json|wasm))/;

/** The app in a folder, or at an address: with live reload another server has it, and links to this one lead on to there. */
export function findApp(place: string): App {
    if (!/^https?:\/\//.test(place)) {
        return new AppFiles(place);
    }
    const {origin} = new URL(place);
    return {
        async respond({url = '/'}, response) {
            response.writeHead(302, {location: `${origin}/${url.replace(/^\/+/, '')}`}).end();
            return true;
        },
    };
}

/** Serves the built app from a folder. Addresses of screens get the page too, and the app finds its way from there. */
class AppFiles {
    private readonly packed = new Map<string, Packed>();
    private readonly folder: string;

    constructor(folder: string) {
        this.folder = resolve(folder);
    }

    async respond(request: IncomingMessage, response: ServerResponse, path: string): Promise<boolean> {
        const file = this.find(path);
        if (!file) {
            return false;
        }
        const type = getContentType(file);
        const encoding = TEXT_TYPE.test(type) ? chooseEncoding(request) : undefined;
        const cacheControl = HASHED_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache';
        // Another site could lay its own page over the app's, and lead people to press what they don't see.
        const protection: Record<string, string> = type.startsWith('text/html') ? {'content-security-policy': "frame-ancestors 'self'"} : {};
        respond(response, 200, await this.read(file, encoding), {'content-type': type, 'cache-control': cacheControl, ...protection}, encoding);
        return true;
    }

    private find(path: string): string | undefined {
        const file = resolve(this.folder, `.${path}`);
        const isInside = file === this.folder || file.startsWith(this.folder + sep);
        if (isInside && existsSync(file) && statSync(file).isFile()) {
            return file;
        }
        // A missing script or picture is an error and must not be answered with a page. An address of a screen may end in ".com", too.
        const isScreen = isInside && getContentType(path) === UNKNOWN_TYPE;
        const page = join(this.folder, 'index.html');
        return isScreen && existsSync(page) ? page : undefined;
    }

    private async read(file: string, encoding: Encoding): Promise<Uint8Array> {
        const key = `${encoding}:${file}`;
        const modified = statSync(file).mtimeMs;
        const known = this.packed.get(key);
        if (known?.modified === modified) {
            return known.content;
        }
        const content = await pack(await readFile(file), encoding, FILE_QUALITY);
        this.packed.set(key, {modified, content});
        return content;
    }
}
