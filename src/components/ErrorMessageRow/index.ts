export {ErrorMessageRow, type ErrorMessageRowProps} from './ErrorMessageRow';
