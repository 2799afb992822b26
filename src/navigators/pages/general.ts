/*
 * Registers the screens that belong to no other area.
 */
import {UnknownAddressPage} from '@/pages/NotFoundPage';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

/**
 * UnknownAddressPage needs no import on demand, since index.tsx already loads its module
 * statically for the fallback in getPage.
 */
export const GENERAL_PAGES = {
    [SCREENS.NOT_FOUND]: now(UnknownAddressPage),
    [SCREENS.KEYBOARD_SHORTCUTS.ROOT]: later(() => import('@/pages/KeyboardShortcutsPage'), 'KeyboardShortcutsPage'),
    [SCREENS.CONNECTION_COMPLETE]: later(() => import('@/pages/ConnectionCompletePage'), 'ConnectionCompletePage'),
    [SCREENS.BANK_CONNECTION_COMPLETE]: later(() => import('@/pages/ConnectionCompletePage'), 'BankConnectionCompletePage'),
} satisfies PageTable;
