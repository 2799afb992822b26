export {SearchColumnsPage} from './SearchColumnsPage';
