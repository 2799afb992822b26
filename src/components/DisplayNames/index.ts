export {DisplayNames, type DisplayNamesProps} from './DisplayNames';
