export {buildFilterItems, createPopoverComponent, getDisplayValue} from './buildFilterItems';
export {Table, type TableProps} from './Table';
export {getGridStyle, TableHeaderColumn} from './TableHeader';
