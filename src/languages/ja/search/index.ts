export {emptySearchView} from './emptySearchView';
export {search} from './search';
export {searchBulk} from './searchBulk';
export {searchFilters} from './searchFilters';
export {searchPage} from './searchPage';
