export {categories} from './categories';
export {sheets} from './sheets';
export {tagImport} from './tagImport';
export {tags} from './tags';
export {taxes} from './taxes';
