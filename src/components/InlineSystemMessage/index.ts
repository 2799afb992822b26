export {InlineSystemMessage} from './InlineSystemMessage';
