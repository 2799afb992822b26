import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {escapeTagName, getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getTagLists} from '@/libs/model/PolicyUtils/facts/tags';
import {matchesParentTags} from '@/libs/model/TagsOptionsListUtils/facts/levels';
import type {PolicyTag, PolicyTagList, PolicyTagLists} from '@/types';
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

export function writeTagLevels(tagLists: PolicyTagLists, areDependent: boolean): string {
    const lists = getTagLists(tagLists);
    const columns = lists.map(({tags}) => Object.values(tags));
    const length = Math.max(0, ...columns.map((tags) => tags.length));
    const lines = areDependent ? listPaths(lists) : Array.from({length}, (_, line) => columns.map((tags) => tags[line]));
    const hasCodes = columns.some((tags) => tags.some((tag) => tag[CODE]));
    const toCells = (tag: PolicyTag | undefined) => [getCleanedTagName(tag?.name), ...(hasCodes ? [tag?.[CODE] ?? ''] : [])];
    return writeCSV([
        lists.flatMap(({name}) => [name, ...(hasCodes ? [CODE] : [])]),
        ...lines.map((line) => lists.flatMap((_, level) => toCells(line[level]))),
    ]);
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
    const levelCount = Math.ceil(Math.max(0, ...cells.map((row) => row.length)) / step);
    if (levelCount === 0 || lines.length === 0) {
        throw new Refusal('There are no tags in the file.');
    }
    const lists: PolicyTagLists = {};
    for (let level = 0; level < levelCount; level++) {
        const title = (isFirstLineHeader && header[level * step]) || `${CONST.POLICY.DEFAULT_TAG_NAME} ${level + 1}`;
        const name = getOwn(lists, title) ? `${title} ${level + 1}` : title;
        const old = getOwn(before, name);
        const tags = new Map<string, PolicyTag>();
        const parents = new Map<string, Set<string>>();
        for (const line of lines) {
            const tagName = escapeTagName(line[level * step] ?? '');
            if (tagName) {
                const {parentTagsFilter: _filter, rules: _rules, ...known} = getOwn(old?.tags, tagName) ?? {name: tagName, enabled: true};
                tags.set(tagName, {...known, ...(isGLAdjacent && {[CODE]: line[level * step + 1] ?? ''})});
                const above = Array.from({length: level}, (_, index) => escapeTagName(line[index * step] ?? '')).join(CONST.COLON);
                parents.set(tagName, (parents.get(tagName) ?? new Set()).add(above));
            }
        }
        const withParents = ([tagName, tag]: [string, PolicyTag]): [string, PolicyTag] => {
            const choices = [...(parents.get(tagName) ?? [])].map(escapePattern).join('|');
            return [tagName, level === 0 || isIndependent ? tag : {...tag, rules: {parentTagsFilter: `^(${choices})$`}}];
        };
        lists[name] = {name, orderWeight: level, required: old?.required ?? false, tags: Object.fromEntries([...tags].map(withParents))};
    }
    return lists;
}
