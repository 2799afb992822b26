export {TextWithEmojiFragment, type TextWithEmojiFragmentProps} from './TextWithEmojiFragment';
