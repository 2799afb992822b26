/*
 * Joins the page tables of the accounting connections into one.
 */
import type {PageTable} from '../../laterPage';
import {CONNECTION_PAGES} from './connections';
import {NETSUITE_PAGES} from './netsuite';
import {QUICKBOOKS_DESKTOP_PAGES} from './quickbooksDesktop';
import {QUICKBOOKS_ONLINE_PAGES} from './quickbooksOnline';
import {SAGE_INTACCT_PAGES} from './sageIntacct';
import {XERO_PAGES} from './xero';

/**
 * Were a screen listed in two tables, the one spread later would win without any warning.
 */
export const ACCOUNTING_PAGES = {
    ...CONNECTION_PAGES,
    ...QUICKBOOKS_ONLINE_PAGES,
    ...QUICKBOOKS_DESKTOP_PAGES,
    ...XERO_PAGES,
    ...NETSUITE_PAGES,
    ...SAGE_INTACCT_PAGES,
} satisfies PageTable;
