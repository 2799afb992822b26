export type {ValuePickerItem} from './types';
export {ValuePicker, type ValuePickerProps} from './ValuePicker';
export {ValueSelectionList} from './ValueSelectionList';
export {ValueSelectorModal, type ValueSelectorModalProps} from './ValueSelectorModal';
