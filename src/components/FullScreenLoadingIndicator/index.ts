export {FullScreenLoadingIndicator, type FullScreenLoadingIndicatorProps} from './FullScreenLoadingIndicator';
