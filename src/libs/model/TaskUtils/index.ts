export * from './builders/assigneeChat';
export * from './facts/assignee';
export * from './lists/shareDestination';
export * from './relations/outstanding';
export * from './rights/tasks';
export * from './texts/taskTexts';
