export {PushRowList} from './PushRowList';
export {PushRowModal} from './PushRowModal';
export {PushRowWithModal, type PushRowWithModalProps} from './PushRowWithModal';
