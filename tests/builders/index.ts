export * from './actions';
export * from './expenses';
export * from './owners';
export * from './people';
export * from './reports';
export * from './store';
export * from './workspaces';
