export {PanelModal, type PanelModalProps} from './PanelModal';
