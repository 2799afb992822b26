export {Table} from './Table';
export {getGridStyle} from './TableHeader';
