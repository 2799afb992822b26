export {CustomStatusBarAndBackground} from './CustomStatusBarAndBackground';
export {CustomStatusBarAndBackgroundContextProvider} from './CustomStatusBarAndBackgroundContextProvider';
