export {FullScreenLoaderContextProvider} from './FullScreenLoaderContextProvider';
