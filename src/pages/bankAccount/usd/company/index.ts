export {BusinessInfo} from './BusinessInfo';
