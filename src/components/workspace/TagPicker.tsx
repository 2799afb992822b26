/*
 * Offers the tags of one level of a workspace's tag lists. Policy and tag lists are read from the
 * records, narrowed to what this level offers and sorted; the recently used tags are then picked
 * by the key of the same list. Sections are built from both and shown by the shared option picker,
 * whose search text is kept here.
 */
import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getSortedTagKeys} from '@/libs/model/PolicyUtils';
import {getTagListSections, getTagsForLevel, sortTags, type TagRow} from '@/libs/model/TagsOptionsListUtils';
import {getPolicy, getPolicyTags} from '@/libs/records/policies';
import {OptionPicker} from './OptionPicker';

type TagPickerProps = {
    policyID: string | undefined;
    /**
     * Counts from 0 in the order of the sorted tag keys.
     */
    tagListIndex: number;
    /** The tag of this level. */
    selectedTag?: string;
    /** The tags of all levels, which decide what a dependent one offers. */
    transactionTag?: string;
    onSubmit: (row: TagRow) => void;
    addBottomSafeAreaPadding?: boolean;
};

/** The tags of one level. */
export function TagPicker({policyID, tagListIndex, selectedTag, transactionTag, ...props}: TagPickerProps) {
    const {translate, localeCompare} = useLocalize();
    const [recentByList] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_RECENTLY_USED_TAGS, toMemberID(policyID)));
    const [searchValue, setSearchValue] = useState('');
    // Key and tags are computed together, so both belong to the same level. The search text is no
    // dependency, as it is applied later.
    const {listKey, tags} = useComputed(() => {
        const lists = getPolicyTags(policyID);
        const offered = getTagsForLevel(getPolicy(policyID), lists, tagListIndex, transactionTag);
        // The key is an empty string when there is no list at this index.
        return {listKey: getSortedTagKeys(lists)[tagListIndex] ?? '', tags: sortTags(offered, localeCompare)};
    }, [policyID, tagListIndex, transactionTag, localeCompare]);

    // `listKey` keeps the levels apart: a tag used recently in one list is not suggested for
    // another.
    const sections = getTagListSections({tags, translate, selectedTag, recentlyUsedTags: recentByList?.[listKey], searchValue: searchValue.trim()});

    // Counted before the search, so the search field does not vanish as matches get fewer.
    return <OptionPicker {...props} sections={sections} optionCount={tags.length} searchValue={searchValue} onSearch={setSearchValue} />;
}
