/*
 * Opens a side panel with the workspace's category picker and passes the picked row on to the
 * parent. It keeps no state: the parent decides when it is visible and which category is marked.
 */
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {CategoryPicker} from '@/components/workspace/CategoryPicker';
import type {CategoryRow} from '@/libs/model/CategoryOptionListUtils';

type CategorySelectorModalProps = {
    policyID: string;
    isVisible: boolean;
    currentCategory: string;
    /**
     * Picking does not close the panel by itself. The parent must clear its visibility flag.
     */
    onCategorySelected: (row: CategoryRow) => void;
    /**
     * Given both as the close request and as the callback after hiding, so it may run twice for
     * one closing and must be harmless when repeated.
     */
    onClose: () => void;
    label: string;
};

/** Picks one of a workspace's categories beside the page. */
export function CategorySelectorModal({policyID, isVisible, currentCategory, onCategorySelected, onClose, label}: CategorySelectorModalProps) {
    return (
        <PanelModal
            title={label}
            isVisible={isVisible}
            onClose={onClose}
            onModalHide={onClose}
            shouldEnableKeyboardAvoidingView={false}
            testID="CategorySelectorModal"
        >
            <CategoryPicker policyID={policyID} selectedCategory={currentCategory} onSubmit={onCategorySelected} addBottomSafeAreaPadding />
        </PanelModal>
    );
}
