export {ActionSheetAwareScrollViewContext, Actions} from '@/hooks/overlays/useActionSheetState';
export {ActionSheetAwareScrollView, ActionSheetAwareView, renderScrollComponent} from './ActionSheetAwareScrollView';
export {ActionSheetAwareScrollViewProvider} from './ActionSheetAwareScrollViewProvider';
