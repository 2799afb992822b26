import type {DemoArea} from '../stage';
import {addAccount} from './account';
import {addAccounting} from './accounting';
import {addBakery} from './bakery';
import {addBankAccounts} from './bankAccounts';
import {addBuilders} from './builders';
import {addCalendar} from './calendar';
import {addCards} from './cards';
import {addChats} from './chats';
import {addClinic} from './clinic';
import {addCoding} from './coding';
import {addFerries} from './ferries';
import {addFieldWork} from './fieldWork';
import {addFriends} from './friends';
import {addLedgerraCards} from './ledgerraCards';
import {addLibrary} from './library';
import {addMoney} from './money';
import {addMuseum} from './museum';
import {addPastYear} from './pastYear';
import {addPeople} from './people';
import {addReadMarks} from './readMarks';
import {addReports} from './reports';
import {addSavedSearches} from './savedSearches';
import {addSubscriptions} from './subscriptions';
import {addTheatre} from './theatre';
import {addTrips} from './trips';

/** In the order in which they are filled. */
export const DEMO_AREAS: readonly DemoArea[] = [
    addChats,
    addAccount,
    addReports,
    addPastYear,
    addMoney,
    addAccounting,
    addCoding,
    addBankAccounts,
    addFieldWork,
    addCards,
    addLedgerraCards,
    addClinic,
    addPeople,
    addLibrary,
    addTheatre,
    addMuseum,
    addFerries,
    addTrips,
    addCalendar,
    addBakery,
    addBuilders,
    addFriends,
    addSubscriptions,
    addSavedSearches,
    addReadMarks,
];
