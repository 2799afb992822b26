export {BlockingView, type BlockingViewProps} from './BlockingView';
export {BlockingViewSubtitle, type BlockingViewSubtitleProps} from './BlockingViewSubtitle';
export {ForceFullScreenView} from './ForceFullScreenView';
export {FullPageNotFoundView, type FullPageNotFoundViewProps} from './FullPageNotFoundView';
export {FullPageOfflineBlockingView, type FullPageOfflineBlockingViewProps} from './FullPageOfflineBlockingView';
export {SubtitleWithBelowLink, type SubtitleWithBelowLinkProps} from './SubtitleWithBelowLink';
