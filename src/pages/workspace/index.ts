export {WorkspacesListPage} from './WorkspacesListPage';
