export {SelectionListWithModal, type SelectionListWithModalProps} from './SelectionListWithModal';
