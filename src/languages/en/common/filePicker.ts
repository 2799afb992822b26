export const filePicker = {
    errorWhileSelectingFile: 'An error occurred while selecting a file. Please try again.',
    fileError: 'File error',
};
