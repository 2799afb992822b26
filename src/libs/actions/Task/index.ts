export * from './assignee';
export * from './completeTask';
export * from './createTask';
export * from './deleteTask';
export * from './draft';
export * from './editTask';
