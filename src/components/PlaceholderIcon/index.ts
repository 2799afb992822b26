export {PlaceholderIcon} from './PlaceholderIcon';
