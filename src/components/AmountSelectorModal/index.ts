export {AmountSelectorModal, type AmountSelectorModalProps} from './AmountSelectorModal';
