export {MessagesRow, type MessagesRowProps} from './MessagesRow';
