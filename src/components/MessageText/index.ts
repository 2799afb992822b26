export {MessageText, type MessageTextProps} from './MessageText';
