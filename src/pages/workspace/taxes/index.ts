export {WorkspaceTaxesPage} from './WorkspaceTaxesPage';
