// Says in few lines why a check has failed, so that nobody has to search a long log for it.
import {existsSync, readFileSync} from 'node:fs';
import {relative} from 'node:path';
import {stripVTControlCharacters} from 'node:util';
import {root} from './project.mjs';

const LINES_PER_TEST = 12;
const MAX_LINE_LENGTH = 300;

/** The words of a failure up to the stack, and the first line of the stack that is ours. */
function shorten(message) {
    const lines = stripVTControlCharacters(message)
        .split('\n')
        .filter((line) => line.trim());
    const stack = lines.filter((line) => /^\s+at /.test(line));
    const words = lines.slice(0, stack.length ? lines.indexOf(stack[0]) : undefined).slice(0, LINES_PER_TEST);
    const place = stack.find((line) => !line.includes('node_modules') && !line.includes('node:'));
    return [...words, ...(place ? [place] : [])].map((line) => `    ${line.slice(0, MAX_LINE_LENGTH)}`);
}

const readJSON = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

/** What failed in a run of Jest with `--json`: by file, the tests with their messages. Nothing when the run itself broke down. */
export function readUnitFailures(file) {
    return (readJSON(file)?.testResults ?? [])
        .filter(({status}) => status === 'failed')
        .flatMap(({name, message, assertionResults}) => {
            const failed = assertionResults.filter(({status}) => status === 'failed');
            const path = relative(root, name);
            return failed.length
                ? failed.map(({fullName, failureMessages}) => ({path, lines: [`${path}: ${fullName}`, ...shorten(failureMessages.join('\n'))]}))
                : [{path, lines: [path, ...shorten(message)]}];
        });
}

/** What failed in a run of Playwright with its JSON report, and what went well only when it was tried again. */
export function readJourneyFailures(file) {
    const report = readJSON(file);
    const collect = ({specs = [], suites = []}) => [...specs, ...suites.flatMap(collect)];
    const tests = (report?.suites ?? [])
        .flatMap(collect)
        .flatMap((spec) => spec.tests.map((test) => ({...test, title: `${spec.file}:${spec.line}: ${spec.title}`})));
    const describe = ({title, results}) => [title, ...shorten(results.find(({error}) => error)?.error.message ?? '')];
    return {
        failed: [...tests.filter(({status}) => status === 'unexpected').map(describe), ...(report?.errors ?? []).map(({message = ''}) => shorten(message))],
        unstable: tests.filter(({status}) => status === 'flaky').map(describe),
    };
}

/** The lines of a tool's output that name an error, or its last ones when none does. */
export function findErrorLines(output) {
    const lines = output.split('\n').filter((line) => line.trim());
    const errors = lines.filter((line) => /error|^\s*[×✖]|^\S+:\d+:\d+ |^\S+ (format|lint|assist)\b/i.test(line));
    return (errors.length ? errors : lines.slice(-20)).map((line) => `    ${line.slice(0, MAX_LINE_LENGTH)}`);
}
