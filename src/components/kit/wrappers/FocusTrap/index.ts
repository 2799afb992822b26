export {FocusTrapContainerElement} from './FocusTrapContainerElement';
export {FocusTrapForScreen} from './FocusTrapForScreen';
export {getTabStops} from './getTabStops';
export {listenToTabKey} from './listenToTabKey';
export {CLOSED_IN, type FocusTrapSettings} from './types';
