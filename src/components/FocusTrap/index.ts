export {FocusTrapForScreen} from './FocusTrapForScreen';
export type {FocusTrapSettings} from './types';
