import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {Translate} from '@/languages';
import {getCleanedTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import type {PendingAction, PolicyTag} from '@/types';

/** `searchText` is the name as it is stored, `text` as it is read. */
export type TagRow = {text: string; keyForList: string; searchText: string; isDisabled: boolean; isSelected: boolean; pendingAction?: PendingAction | null};

export type TagSection = {title: string; data: TagRow[]};

type TagQuery = {
    /** In the order of the list. */
    tags: readonly PolicyTag[];
    translate: Translate;
    selectedTag?: string;
    recentlyUsedTags?: readonly string[];
    searchValue?: string;
};

export function sortTags(tags: readonly PolicyTag[], localeCompare: (first: string, second: string) => number): PolicyTag[] {
    return [...tags].sort((first, second) => localeCompare(first.name, second.name));
}

function buildRow({name, enabled, pendingAction}: PolicyTag, isSelected = false): TagRow {
    // A tag that is no longer on offer can still be taken off the expense.
    const isDisabled = !isSelected && (!enabled || pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
    return {text: getCleanedTagName(name), keyForList: name, searchText: name, isDisabled, isSelected, pendingAction};
}

/** The chosen tag, the recent ones of a long list and all others; or what a search finds. */
export function getTagListSections({tags, translate, selectedTag, recentlyUsedTags = [], searchValue = ''}: TagQuery): TagSection[] {
    const selected = selectedTag ? [buildRow(tags.find(({name}) => name === selectedTag) ?? {name: selectedTag, enabled: false}, true)] : [];
    const others = tags.filter(({name, enabled}) => enabled && name !== selectedTag).map((tag) => buildRow(tag));
    if (searchValue || tags.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        return [{title: '', data: [...tokenizedSearch([...selected, ...others], searchValue, ({text}) => [text])]}];
    }
    const recent = recentlyUsedTags.flatMap((name) => others.find((row) => row.searchText === name && !row.isDisabled) ?? []);
    return [
        {title: '', data: selected},
        {title: translate('common.recent'), data: recent.slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW)},
        {title: translate('common.all'), data: others},
    ].filter(({data}) => data.length > 0);
}
