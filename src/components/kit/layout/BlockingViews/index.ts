export {BlockingView, type BlockingViewProps} from './BlockingView';
export {BlockingViewSubtitle} from './BlockingViewSubtitle';
export {ForceFullScreenView} from './ForceFullScreenView';
export {FullPageNotFoundView, type FullPageNotFoundViewProps} from './FullPageNotFoundView';
export {FullPageOfflineBlockingView} from './FullPageOfflineBlockingView';
export {SubtitleWithBelowLink} from './SubtitleWithBelowLink';
