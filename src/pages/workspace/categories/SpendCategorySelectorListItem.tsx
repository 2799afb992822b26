/*
 * Draws one merchant group as a menu row, with its category as the title and the group as the
 * description. Pending changes and errors of the group are shown around the row, and pressing it
 * leaves the choice of a category to the parent.
 */
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import type {MccGroup} from '@/types';

type SpendCategorySelectorListItemProps = {
    group: MccGroup;
    onSelectRow: () => void;
    onCloseError?: () => void;
};

/** A group of merchants, with the category that spending there gets. */
export function SpendCategorySelectorListItem({
    group: {groupID, category, pendingAction, errors},
    onSelectRow,
    onCloseError,
}: SpendCategorySelectorListItemProps) {
    const styles = useThemeStyles();
    // A group without an ID gives no row, since the description is made from it: "fuel" would read
    // "Fuel". A group without a category still gets a row, with an empty title.
    if (!groupID) {
        return null;
    }
    return (
        <OfflineWithFeedback pendingAction={pendingAction} errors={errors} errorRowStyles={styles.ph5} onClose={onCloseError}>
            <MenuItemWithTopDescription
                title={getDecodedCategoryName(category ?? '')}
                description={groupID.charAt(0).toUpperCase() + groupID.slice(1)}
                shouldShowRightIcon
                onPress={onSelectRow}
            />
        </OfflineWithFeedback>
    );
}
