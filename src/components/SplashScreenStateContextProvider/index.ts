export {SplashScreenStateContextProvider} from './SplashScreenStateContextProvider';
