/**
 * Builds the heading of a monthly statement.
 */
export const statementPage = {
    // The month comes as a finished name: "May" and 2020 give "May 2020 statement".
    title: ({monthName, year}: {monthName: string; year: number | string}) => `${monthName} ${year} statement`,
};
