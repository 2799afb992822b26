export {PrivateNotesEditPage} from './PrivateNotesEditPage';
export {PrivateNotesListPage} from './PrivateNotesListPage';
