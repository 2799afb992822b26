export * from './FullScreenContext';
export * from './PlaybackContext';
export * from './VideoPopoverMenuContext';
export * from './VolumeContext';
