export {TextPicker} from './TextPicker';
export {TextSelectorModal} from './TextSelectorModal';
