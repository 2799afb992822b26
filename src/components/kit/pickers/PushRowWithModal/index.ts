export {PushRowModal, type PushRowModalProps} from './PushRowModal';
export {PushRowWithModal, type PushRowWithModalProps} from './PushRowWithModal';
