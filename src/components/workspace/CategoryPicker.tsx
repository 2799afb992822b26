/*
 * Offers a workspace's categories as a searchable tree. The stored categories, or the drafted
 * ones, are sorted once and then turned into sections together with the recently used ones, the
 * search text and the present choice. The shared option picker shows these sections and reports
 * typed text back, which is kept here and leads to new sections.
 */
import {useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {type ListItemProps, RadioListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {type CategoryRow, getCategoryListSections, sortCategories} from '@/libs/model/CategoryOptionListUtils';
import {getEnabledCategoriesCount} from '@/libs/model/CategoryUtils';
import {OptionPicker} from './OptionPicker';

const {POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT, POLICY_RECENTLY_USED_CATEGORIES} = KORUNDKEYS.COLLECTION;
/**
 * Left padding for one level of the tree.
 */
const INDENT_WIDTH = 20;

type CategoryPickerProps = {
    policyID: string | undefined;
    selectedCategory?: string;
    onSubmit: (row: CategoryRow) => void;
    addBottomSafeAreaPadding?: boolean;
};

/** Blanks at the start of a line would be dropped by a browser, so the indent becomes a margin. */
function CategoryListItem(props: ListItemProps<CategoryRow>) {
    // `text` carries the indent and `tooltipText` does not, so their difference in length is the
    // indent. A text that is longer by two indents gives depth 2 and a padding of 40. The row then
    // shows `tooltipText`, otherwise it would be indented by both blanks and padding.
    const {text, tooltipText} = props.item;
    const depth = (text.length - tooltipText.length) / CONST.INDENTS.length;
    return (
        <RadioListItem {...props} item={{...props.item, text: tooltipText}} titleContainerStyles={{paddingLeft: depth * INDENT_WIDTH}} isMultilineSupported />
    );
}

/** The categories of a workspace, or of one that is still a draft, as a tree. */
export function CategoryPicker({policyID, selectedCategory, ...props}: CategoryPickerProps) {
    const {translate, localeCompare} = useLocalize();
    const [stored] = useKorundWithSnapshot(memberKey(POLICY_CATEGORIES, toMemberID(policyID)));
    const [drafted] = useKorundWithSnapshot(memberKey(POLICY_CATEGORIES_DRAFT, toMemberID(policyID)));
    const [recentlyUsedCategories] = useKorundWithSnapshot(memberKey(POLICY_RECENTLY_USED_CATEGORIES, toMemberID(policyID)));
    const [searchValue, setSearchValue] = useState('');
    // The draft counts only while nothing is stored: an empty stored collection still wins over
    // it.
    const categories = stored ?? drafted;
    // Kept apart from the sections so that typing in the search field does not sort the whole list
    // again.
    const sortedCategories = useMemo(() => sortCategories(categories, localeCompare), [categories, localeCompare]);

    // The search ignores blanks around the text, while the field below keeps them as typed.
    // Without a selected category the list of selected options is empty.
    const sections = getCategoryListSections({
        categories,
        sortedCategories,
        recentlyUsedCategories,
        localeCompare,
        translate,
        searchValue: searchValue.trim(),
        selectedOptions: selectedCategory ? [{name: selectedCategory}] : [],
    });

    return (
        <OptionPicker
            {...props}
            sections={sections}
            optionCount={getEnabledCategoriesCount(categories)}
            searchValue={searchValue}
            onSearch={setSearchValue}
            RowComponent={CategoryListItem}
        />
    );
}
