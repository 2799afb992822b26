export {SplitBillDetailsPage} from './SplitBillDetailsPage';
