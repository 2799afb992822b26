export {KeyboardShortcutsPage} from './KeyboardShortcutsPage';
