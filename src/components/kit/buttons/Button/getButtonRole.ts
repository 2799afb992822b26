import {CONST} from '@/CONST';

/** The role of what acts as a button, wherever it stands. */
export const getButtonRole = () => CONST.ROLE.BUTTON;
