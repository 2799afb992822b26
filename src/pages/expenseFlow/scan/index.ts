export {IOURequestStepScan} from './IOURequestStepScan';
export {ReceiptView} from './ReceiptView';
