export {DiscardChangesConfirmation, type DiscardChangesConfirmationProps} from './DiscardChangesConfirmation';
