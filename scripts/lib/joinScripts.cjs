// The bundler cuts what pages share into a script for each set of pages that need it: hundreds of small ones, a hundred of them for one page.
// On a slow line asking for them takes longer than their content, so scripts that are mostly needed together become one.
const {createHash} = require('node:crypto');
const {existsSync, readdirSync, readFileSync, rmSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');

const FOLDER = '_expo/static/js/web';

/** So many unpacked letters come over a phone's slow line in the time that one more script costs. */
const PRICE_OF_A_SCRIPT = 40_000;

/** Beside a module's code stands which scripts each of its late imports needs: an array of addresses, or one address for a worker. */
const LISTS = /"paths":(\{.*?\})/g;

/** What follows the code: the address of its source map, and an ID that both share. */
const NOTES = /(\n\/\/# \w+=.*)+\s*$/;

function readLists(texts) {
    const lists = new Map();
    for (const text of texts) {
        for (const [, paths] of text.matchAll(LISTS)) {
            for (const [module, scripts] of Object.entries(JSON.parse(paths))) {
                if (Array.isArray(scripts)) {
                    lists.set(
                        module,
                        scripts.map((path) => path.slice(path.lastIndexOf('/') + 1)),
                    );
                }
            }
        }
    }
    return [...lists.values()];
}

/** What two scripts win by becoming one: the questions that are saved, less what comes along for nothing. */
function findGain(one, other) {
    let together = 0;
    for (const list of one.lists) {
        together += other.lists.has(list) ? 1 : 0;
    }
    return together * PRICE_OF_A_SCRIPT - (one.lists.size - together) * other.size - (other.lists.size - together) * one.size;
}

/** Joins the two that win most, as long as any do. */
function groupScripts(lists, texts) {
    const groups = [...new Set(lists.flat())].sort().map((name) => ({
        names: [name],
        size: texts.get(name).length,
        lists: new Set(lists.filter((list) => list.includes(name))),
    }));
    for (;;) {
        let best = {gain: 0};
        for (const [index, one] of groups.entries()) {
            for (const other of groups.slice(0, index)) {
                const gain = findGain(one, other);
                best = gain > best.gain ? {gain, one, other} : best;
            }
        }
        const {one, other} = best;
        if (!one) {
            return groups.map(({names}) => names);
        }
        groups.splice(groups.indexOf(one), 1);
        other.names.push(...one.names);
        other.size += one.size;
        other.lists = new Set([...other.lists, ...one.lists]);
    }
}

/** One source map for scripts that follow each other. */
function joinMaps(maps, codes) {
    let start = 0;
    const sections = maps.flatMap((map, index) => {
        const before = start;
        start += codes[index].split('\n').length;
        const parts = map.sections ?? [{offset: {line: 0, column: 0}, map}];
        return parts.map((part) => ({...part, offset: {...part.offset, line: part.offset.line + before}}));
    });
    return {version: 3, sections, debugId: maps[0].debugId};
}

/** Joins the scripts of a built app, and writes the new names wherever the old ones stood. */
function joinScripts(builtApp) {
    const folder = join(builtApp, FOLDER);
    const read = (name) => readFileSync(join(folder, name), 'utf8');
    const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
    const texts = new Map(names.map((name) => [name, read(name)]));
    const joined = groupScripts(readLists(texts.values()), texts);
    const groups = [...joined, ...names.filter((name) => !joined.flat().includes(name)).map((name) => [name])];

    // Browsers keep a script for ever, so its name has to tell its content. Lists change with the grouping, and the old names don't know that.
    const grouping = JSON.stringify(joined);
    const newNames = new Map();
    for (const group of groups) {
        const hash = createHash('md5').update(`${group}${grouping}`).digest('hex');
        if (group.length > 1) {
            for (const name of group) {
                newNames.set(name, `joined-${hash}.js`);
            }
        } else if (texts.get(group[0]).search(LISTS) >= 0) {
            newNames.set(group[0], group[0].replace(/[0-9a-f]{32}/, hash));
        }
    }
    const rename = (text) => text.replace(/[\w.-]+\.js\b/g, (name) => newNames.get(name) ?? name);
    const renameInLists = (text) =>
        text.replace(LISTS, (_, paths) => {
            const withoutRepeats = (_module, value) => (Array.isArray(value) ? [...new Set(value)] : value);
            return `"paths":${JSON.stringify(JSON.parse(rename(paths)), withoutRepeats)}`;
        });

    for (const group of groups.filter(([name]) => newNames.has(name))) {
        const newPath = join(folder, newNames.get(group[0]));
        const codes = group.map((name) => renameInLists(texts.get(name)).replace(NOTES, ''));
        const maps = group.filter((name) => existsSync(join(folder, `${name}.map`))).map((name) => JSON.parse(read(`${name}.map`)));
        const notes = rename(NOTES.exec(texts.get(group[0]))?.[0] ?? '');
        // Crash reports find the source map by its ID, which may stand in the code too
        const code = maps.reduce((text, {debugId}) => (debugId ? text.replaceAll(debugId, maps[0].debugId) : text), codes.join('\n'));
        writeFileSync(newPath, `${code}${notes}`);
        if (maps.length > 0) {
            writeFileSync(`${newPath}.map`, JSON.stringify(joinMaps(maps, codes)));
        }
    }
    const page = join(builtApp, 'index.html');
    writeFileSync(page, rename(readFileSync(page, 'utf8')));
    // At last, so that an app works at any time
    for (const name of newNames.keys()) {
        rmSync(join(folder, name));
        rmSync(join(folder, `${name}.map`), {force: true});
    }
}

module.exports = {joinScripts};
