export {OfflineIndicator, type OfflineIndicatorProps} from './OfflineIndicator';
