import {softKeyboard} from '@/platform/softKeyboard';
import {BaseSelectionListWithSections} from './BaseSelectionListWithSections';
import type {ListItem, SelectionListWithSectionsProps} from './types';

/** Rows to choose from, grouped under titles. Titles of rows may wrap. */
export function SelectionListWithSections<Item extends ListItem>({shouldHideKeyboardOnScroll = true, ...props}: SelectionListWithSectionsProps<Item>) {
    return (
        <BaseSelectionListWithSections {...props} isRowMultilineSupported onScrollBeginDrag={shouldHideKeyboardOnScroll ? softKeyboard.dismiss : undefined} />
    );
}
