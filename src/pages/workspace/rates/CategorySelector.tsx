/*
 * Shows a category in a menu row and lets a person pick another one from a modal list. The row and
 * the list work from the same category, looked up from the workspace and the default value. The
 * only state held here is whether the list is open. A pick is handed to the parent, and the row
 * shows it once the parent passes it back as the default value.
 */
import {useState} from 'react';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getDecodedCategoryName, getOfferedCategory} from '@/libs/model/CategoryUtils';
import {CategorySelectorModal} from '../categories/CategorySelectorModal';

type CategorySelectorProps = {
    policyID: string;
    /** Names the row, and the list that it opens. */
    label: string;
    defaultValue?: string;
    /**
     * Gets the key of the chosen entry, not the decoded name that the row shows.
     */
    setNewCategory: (category: string) => void;
};

/** A row that shows one of the workspace's categories and opens the list of them. */
export function CategorySelector({policyID, label, defaultValue = '', setNewCategory}: CategorySelectorProps) {
    const styles = useThemeStyles();
    const category = useComputed(() => getOfferedCategory(policyID, defaultValue), [policyID, defaultValue]);
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    // Decoded for display only; the list gets the category as it is stored. Without a title, the
    // label takes the normal text style.
    const title = getDecodedCategoryName(category);
    return (
        <>
            <MenuItemWithTopDescription
                shouldShowRightIcon
                description={label}
                title={title}
                descriptionTextStyle={!title && styles.textNormal}
                onPress={() => setIsVisible(true)}
            />
            <CategorySelectorModal
                policyID={policyID}
                isVisible={isVisible}
                currentCategory={category}
                label={label}
                onClose={close}
                onCategorySelected={({keyForList}) => {
                    // The pick is handed on before the list closes, and closing by itself reports
                    // nothing.
                    setNewCategory(keyForList);
                    close();
                }}
            />
        </>
    );
}
