export {FullScreenBlockingViewContextProvider} from './FullScreenBlockingViewContextProvider';
