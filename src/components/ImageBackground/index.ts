export {ImageBackground} from './ImageBackground';
