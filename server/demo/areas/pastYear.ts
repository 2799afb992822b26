import type {DemoArea} from '../stage';
import {addYearOfExpenses} from '../year';

/** A year of expenses in both workspaces, for the search and its charts. */
export const addPastYear: DemoArea = ({services, records, people: {tomas}, studio, festival}) =>
    addYearOfExpenses(services, records, {studio, festival, tomas: tomas.accountID});
