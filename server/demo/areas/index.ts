import type {DemoArea} from '../stage';
import {addAccounting} from './accounting';
import {addBankAccounts} from './bankAccounts';
import {addChats} from './chats';
import {addCoding} from './coding';
import {addMoney} from './money';
import {addPastYear} from './pastYear';
import {addReports} from './reports';

/** In the order in which they are filled. */
export const DEMO_AREAS: readonly DemoArea[] = [addChats, addReports, addPastYear, addMoney, addAccounting, addCoding, addBankAccounts];
