// For programs that run the app's own code under Node. A capability of the device has an `index.ts` for phones, which Node can't load,
// and an `index.web.ts` for the browser, which runs here too.
import {existsSync} from 'node:fs';
import {registerHooks} from 'node:module';
import {fileURLToPath} from 'node:url';

registerHooks({
    resolve(specifier, context, nextResolve) {
        const resolved = nextResolve(specifier, context);
        if (!resolved.url.startsWith('file:') || resolved.url.includes('/node_modules/')) {
            return resolved;
        }
        const browserForm = resolved.url.replace(/(?<!\.web)\.(tsx?)(\?|$)/, '.web.$1$2');
        return browserForm !== resolved.url && existsSync(fileURLToPath(browserForm.replace(/\?.*$/, ''))) ? {...resolved, url: browserForm} : resolved;
    },
});
