export {PlaidCardFeedIcon, type PlaidCardFeedIconProps} from './PlaidCardFeedIcon';
