export {buildFilterItems, createPopoverComponent, getDisplayValue} from './buildFilterItems';
export {Table} from './Table';
export {getGridStyle, TableHeaderColumn} from './TableHeader';
