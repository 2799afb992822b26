export {SidePanelContextProvider} from './SidePanelContextProvider';
