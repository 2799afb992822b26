import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {escapeTagName, getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getTagLists} from '@/libs/model/PolicyUtils/facts/tags';
import {matchesParentTags} from '@/libs/model/TagsOptionsListUtils/facts/levels';
import type {Locale, PolicyTag, PolicyTagList, PolicyTagLists, PolicyTags} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {writeCSV} from '../../files/csv';
import {getOwn} from './coding';

// A file of several levels has a column for each, and behind it perhaps one for the codes of its tags.

const CODE = 'GL Code';

type Layout = {isFirstLineHeader: boolean; isIndependent: boolean; isGLAdjacent: boolean};

const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** The tags of a level that go with those above, level by level. */
function listPaths(lists: readonly PolicyTagList[], above: readonly PolicyTag[] = []): PolicyTag[][] {
    const [list, ...below] = lists;
    if (!list) {
        return [[...above]];
    }
    const parents = above.map(({name}) => name).join(CONST.COLON);
    const fitting = Object.values(list.tags).filter((tag) => above.length === 0 || matchesParentTags(tag, parents));
    return fitting.length > 0 ? fitting.flatMap((tag) => listPaths(below, [...above, tag])) : [[...above]];
}

export function writeTagLevels(tagLists: PolicyTagLists, areDependent: boolean, locale: Locale): string {
    const lists = getTagLists(tagLists);
    const columns = lists.map(({tags}) => Object.values(tags));
    const length = Math.max(0, ...columns.map((tags) => tags.length));
    const lines = areDependent ? listPaths(lists) : Array.from({length}, (_, line) => columns.map((tags) => tags[line]));
    const hasCodes = columns.some((tags) => tags.some((tag) => tag[CODE]));
    const toCells = (tag: PolicyTag | undefined) => [getCleanedTagName(tag?.name), ...(hasCodes ? [tag?.[CODE] ?? ''] : [])];
    const heads = lists.flatMap(({name}) => [name, ...(hasCodes ? [CODE] : [])]);
    return writeCSV([heads, ...lines.map((line) => lists.flatMap((_, level) => toCells(line[level])))], locale);
}

/** A tag under one way through the levels above it. */
type Place = {tag: PolicyTag; above: string};

/** One entry for all places where a tag has the same code. Its key is its name, and that of another entry of this name tells the way to it. */
function joinPlaces(places: Iterable<Place>, areDependent: boolean): PolicyTags {
    const entries = new Map<string, {tag: PolicyTag; parents: string[]}>();
    for (const {tag, above} of places) {
        const id = JSON.stringify([tag.name, tag[CODE] ?? '']);
        const entry = entries.get(id) ?? {tag, parents: []};
        entry.parents.push(above);
        entries.set(id, entry);
    }
    const tags = new Map<string, PolicyTag>();
    for (const {tag, parents} of entries.values()) {
        const key = tags.has(tag.name) ? [parents[0], tag.name].join(CONST.COLON) : tag.name;
        tags.set(key, areDependent ? {...tag, rules: {parentTagsFilter: `^(${parents.map(escapePattern).join('|')})$`}} : tag);
    }
    return Object.fromEntries(tags);
}

/** Finds what a workspace has of a tag. Under other parents it may have another code. */
function findKnownTags(list: PolicyTagList | undefined) {
    const byName = new Map<string, PolicyTag[]>();
    for (const tag of Object.values(list?.tags ?? {})) {
        byName.set(tag.name, [...(byName.get(tag.name) ?? []), tag]);
    }
    return (name: string, above: string): PolicyTag => {
        const tags = byName.get(name) ?? [];
        const {parentTagsFilter: _filter, rules: _rules, ...known} = tags.find((tag) => matchesParentTags(tag, above)) ?? tags[0] ?? {name, enabled: true};
        return known;
    };
}

/** The lists that a file describes. What the workspace has under the same names stays as it is, but for its code and what it depends on. */
export function readTagLevels(rows: readonly string[][], {isFirstLineHeader, isIndependent, isGLAdjacent}: Layout, before: PolicyTagLists): PolicyTagLists {
    const cells = rows.map((row) => row.map((cell) => removeTextMark(cell.replace(/^\uFEFF/, '')).trim()));
    // A workbook that goes by the name of a text would take the place of all tags
    if (cells.flat().some((cell) => cell.includes('\0'))) {
        throw new Refusal('The file is no text.');
    }
    const [header = []] = cells;
    const lines = isFirstLineHeader ? cells.slice(1) : cells;
    const step = isGLAdjacent ? 2 : 1;
    // Many programs write an empty column after the last one.
    const width = cells.reduce((widest, row) => Math.max(widest, row.findLastIndex(Boolean) + 1), 0);
    const levelCount = Math.ceil(width / step);
    if (levelCount === 0 || lines.length === 0) {
        throw new Refusal('There are no tags in the file.');
    }
    const lists: PolicyTagLists = {};
    for (let level = 0; level < levelCount; level++) {
        const title = (isFirstLineHeader && header[level * step]) || `${CONST.POLICY.DEFAULT_TAG_NAME} ${level + 1}`;
        const name = getOwn(lists, title) ? `${title} ${level + 1}` : title;
        const old = getOwn(before, name);
        const findKnown = findKnownTags(old);
        const areDependent = level > 0 && !isIndependent;
        const places = new Map<string, Place>();
        for (const line of lines) {
            const tagName = escapeTagName(line[level * step] ?? '');
            if (tagName) {
                const parents = Array.from({length: areDependent ? level : 0}, (_, index) => escapeTagName(line[index * step] ?? ''));
                const above = parents.join(CONST.COLON);
                const tag = {...findKnown(tagName, above), ...(isGLAdjacent && {[CODE]: line[level * step + 1] ?? ''})};
                places.set([...parents, tagName].join(CONST.COLON), {tag, above});
            }
        }
        lists[name] = {name, orderWeight: level, required: old?.required ?? false, tags: joinPlaces(places.values(), areDependent)};
    }
    return lists;
}
