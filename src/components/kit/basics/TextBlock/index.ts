export {splitIntoWords} from './splitIntoWords';
export {TextBlock, type TextBlockProps} from './TextBlock';
