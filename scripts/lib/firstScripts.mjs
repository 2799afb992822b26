// What the page loads at once is paid for at every start, used or not.
import {readdirSync, readFileSync, statSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {root} from './project.mjs';

const MAX_MEGABYTES = 5;
/** All together. Without `joinScripts` there would be 400, and a page would wait for a hundred of them. */
const MAX_SCRIPTS = 200;

/** What the first screen doesn't need. It comes by `import()`. */
const LATE = [
    /\/src\/pages\/(search|workspace|expenseFlow|expenseReport|attachments|tasks)\//,
    /\/src\/components\/(expenses|payments|cards|travel|attachments\/viewers)\//,
    /\/src\/components\/attachments\/video\/(VideoPlayer|InlineVideo)\.tsx$/,
    /\/src\/libs\/actions\/(IOU|Search)\//,
    /\.generated\.(ts|json)$/,
    // Languages other than English.
    /\/src\/languages\/(?!en\/)[\w-]+\/|\/date-fns\/locale\/(?!en-US|_lib)\w/,
    /\/node_modules\/(awesome-phonenumber|stdnum|papaparse|@e965|react-native-gesture-handler|pdfjs-dist|maplibre-gl|heic-to|world-atlas|react-native-zoom-toolkit|expo-video|modern-screenshot|@sentry)\//,
    // Needed nowhere in a browser, but easily brought along: see metro.config.js.
    /\/node_modules\/(fflate|semver|domutils)\/|\/date-fns\/.*\.cjs$/,
];

/** A map has a section for each file. */
const listSources = (map) => map.sections?.flatMap((section) => listSources(section.map)) ?? map.sources;

/** Looks at a build that has its source maps. */
export function checkFirstScripts(folder = 'dist/web') {
    const page = readFileSync(join(root, folder, 'index.html'), 'utf8');
    const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join(root, folder, path));
    const megabytes = scripts.reduce((sum, script) => sum + statSync(script).size, 0) / 1e6;
    const sources = scripts.flatMap((script) => listSources(JSON.parse(readFileSync(`${script}.map`, 'utf8'))));
    const problems = sources.filter((source) => LATE.some((late) => late.test(source))).map((source) => `Error: ${source} is in the first scripts.`);
    if (sources.length === 0 || megabytes > MAX_MEGABYTES) {
        problems.unshift(`Error: the first scripts hold ${sources.length} files in ${megabytes.toFixed(2)} MB, and may be ${MAX_MEGABYTES} MB.`);
    }
    const count = readdirSync(dirname(scripts[0])).filter((name) => name.endsWith('.js')).length;
    if (count > MAX_SCRIPTS) {
        problems.unshift(`Error: the app has ${count} scripts, and may have ${MAX_SCRIPTS}.`);
    }
    return {code: problems.length ? 1 : 0, output: problems.join('\n'), remark: `${megabytes.toFixed(2)} MB`};
}
