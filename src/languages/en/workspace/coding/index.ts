export {categories} from './categories';
export {tags} from './tags';
export {taxes} from './taxes';
