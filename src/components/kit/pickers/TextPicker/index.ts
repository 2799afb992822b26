export {TextPicker} from './TextPicker';
