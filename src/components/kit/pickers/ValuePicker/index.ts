export {ValuePicker} from './ValuePicker';
export {ValueSelectionList} from './ValueSelectionList';
export {ValueSelectorModal} from './ValueSelectorModal';
