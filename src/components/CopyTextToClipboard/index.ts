export {CopyTextToClipboard, type CopyTextToClipboardProps} from './CopyTextToClipboard';
