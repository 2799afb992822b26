export {FocusTrapContainerElement} from './FocusTrapContainerElement';
export {FocusTrapForScreen} from './FocusTrapForScreen';
export {getTabStops} from './getTabStops';
export type {FocusTrapSettings} from './types';
