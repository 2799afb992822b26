export {FormHelpMessage, type FormHelpMessageProps} from './FormHelpMessage';
