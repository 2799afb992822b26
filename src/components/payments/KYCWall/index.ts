export type {TriggerKYCFlow} from '@/hooks/expenses/KYCWallContext';
export {KYCWall} from './KYCWall';
export type {KYCWallProps} from './types';
