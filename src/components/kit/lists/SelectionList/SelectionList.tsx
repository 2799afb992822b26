import {softKeyboard} from '@/platform/softKeyboard';
import {BaseSelectionList} from './BaseSelectionList';
import type {ListItem, SelectionListProps} from './types';

/**
 * Rows to choose from, with or without a search field. The caller keeps the state: it filters `data` and sets `isSelected` on the rows.
 *
 * `<SelectionList data={languages} ListItem={RadioListItem} onSelectRow={({value}) => setLanguage(value)} />`
 */
export function SelectionList<Item extends ListItem>(props: SelectionListProps<Item>) {
    return <BaseSelectionList {...props} onScrollBeginDrag={softKeyboard.dismiss} />;
}
