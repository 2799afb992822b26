import type {FocusTrapForScreenProps} from './types';

/** Phones keep the focus on the page in front by themselves. */
export function FocusTrapForScreen({children}: FocusTrapForScreenProps) {
    return children;
}
