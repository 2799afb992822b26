export {DecisionModal, type DecisionModalProps} from './DecisionModal';
