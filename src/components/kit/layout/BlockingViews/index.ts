export {BlockingView, type BlockingViewProps} from './BlockingView';
export {ForceFullScreenView} from './ForceFullScreenView';
export {FullPageNotFoundView, type FullPageNotFoundViewProps} from './FullPageNotFoundView';
export {FullPageOfflineBlockingView} from './FullPageOfflineBlockingView';
