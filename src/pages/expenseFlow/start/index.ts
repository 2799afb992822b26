export {IOURequestRedirectToStartPage} from './IOURequestRedirectToStartPage';
export {IOURequestStartPage} from './IOURequestStartPage';
