/**
 * Supplies the English texts for creating a task, including the prompts for a missing title or
 * share destination.
 */
export const newTaskPage = {
    assignTask: 'Assign task',
    assignMe: 'Assign to me',
    confirmTask: 'Confirm task',
    confirmError: 'Please enter a title and select a share destination',
    descriptionOptional: 'Description (optional)',
    pleaseEnterTaskName: 'Please enter a title',
    pleaseEnterTaskDestination: 'Please select where you want to share this task',
};
