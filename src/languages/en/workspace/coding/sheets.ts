/** Lists that go to a spreadsheet and back. */
export const sheets = {
    needConnection: 'Spreadsheets can only be imported and downloaded with a connection. Please try again once you are back online.',
};
