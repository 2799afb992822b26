import {CONST} from '@/CONST';

/** A browser has no such bar. */
export const NavBarManager = {
    setButtonStyle: (): void => {},
    getType: () => CONST.NAVIGATION_BAR_TYPE.NONE,
};
