export {PushRowModal} from './PushRowModal';
export {PushRowWithModal, type PushRowWithModalProps} from './PushRowWithModal';
