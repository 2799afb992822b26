export {ValuePicker} from './ValuePicker';
export {ValueSelectionList} from './ValueSelectionList';
