// npm run pictures: takes the README's pictures of the running app, with the demo in it, into docs/.
import {buildWebApp, ensureInstalled, run} from './lib/project.mjs';

ensureInstalled();
const build = process.env.APP_FOLDER ? {code: 0} : await buildWebApp();
if (build.code !== 0) {
    console.error(build.output);
    process.exit(build.code);
}
process.exit((await run('tsx', ['scripts/takePictures.ts'], {show: true})).code);
