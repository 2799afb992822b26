export {ToggleSettingOptionRow, type ToggleSettingOptionRowProps} from './ToggleSettingOptionRow';
