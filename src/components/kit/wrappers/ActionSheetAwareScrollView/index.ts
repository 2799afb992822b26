export {ActionSheetAwareView} from './ActionSheetAwareScrollView';
export {ActionSheetAwareScrollViewProvider} from './ActionSheetAwareScrollViewProvider';
