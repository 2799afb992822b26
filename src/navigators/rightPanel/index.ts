export * from './createModalStackNavigator';
export * from './ModalStackNavigators';
export * from './Overlay';
export * from './PanelCoverContext';
export * from './RightModalNavigator';
export * from './useRHPScreenOptions';
export * from './useWideModalStackScreenOptions';
