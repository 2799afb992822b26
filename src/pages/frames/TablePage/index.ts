export {TableButtons} from './TableControls';
export {TablePage} from './TablePage';
export type {BulkAction, MoreAction, TablePageProps, TableRow} from './types';
