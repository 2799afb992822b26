export {splitIntoWords} from './splitIntoWords';
export {TextBlock} from './TextBlock';
