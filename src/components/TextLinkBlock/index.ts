export {TextLinkBlock, type TextLinkBlockProps} from './TextLinkBlock';
