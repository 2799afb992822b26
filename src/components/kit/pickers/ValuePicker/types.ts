/**
 * Shapes of a value list and its rows, where every field may be missing.
 */
export type ValuePickerItem = {
    value?: string;
    label?: string;
    description?: string;
};

export type ValueSelectionListProps = {
    items?: readonly ValuePickerItem[];
    selectedItem?: ValuePickerItem;
    onItemSelected?: (item: ValuePickerItem) => void;
    shouldShowTooltips?: boolean;
};
