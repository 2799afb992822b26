export {WorkspaceInvoicesVerifyAccountPage, WorkspaceInvoicingDetailsName, WorkspaceInvoicingDetailsWebsite} from './invoicingDetailsPages';
export {WorkspaceInvoicesPage} from './WorkspaceInvoicesPage';
