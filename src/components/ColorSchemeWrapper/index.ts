export {ColorSchemeWrapper} from './ColorSchemeWrapper';
