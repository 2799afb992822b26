export {SidePanel} from './SidePanel';
export {SidePanelButton} from './SidePanelButton';
