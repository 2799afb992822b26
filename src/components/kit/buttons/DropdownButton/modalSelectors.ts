import {CONST} from '@/CONST';
import type {ModalState} from '@/types';

export const willAlertModalBecomeVisibleSelector = (modal: ModalState | undefined): boolean | undefined => modal?.willAlertModalBecomeVisible;

/** Whether the panel at the right side is open. */
export const isRHPVisibleSelector = (modal: ModalState | undefined): boolean => modal?.type === CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED;
