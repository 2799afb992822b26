export {TableButtons} from './TableControls';
export {TablePage} from './TablePage';
export type {BulkAction, Column, MoreAction, TablePageProps, TableRow, TableSwitches} from './types';
