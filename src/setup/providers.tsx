import type {ComponentType, ReactNode} from 'react';
import {ActiveElementRoleProvider} from '@/components/ActiveElementRoleProvider';
import {CurrentReportIDContextProvider} from '@/components/CurrentReportIDContextProvider';
import {CurrentUserPersonalDetailsProvider} from '@/components/CurrentUserPersonalDetailsProvider';
import {CustomStatusBarAndBackgroundContextProvider} from '@/components/CustomStatusBarAndBackground';
import {EnvironmentProvider} from '@/components/EnvironmentProvider';
import {FullScreenBlockingViewContextProvider} from '@/components/FullScreenBlockingViewContextProvider';
import {FullScreenLoaderContextProvider} from '@/components/FullScreenLoaderContextProvider';
import {InputBlurContextProvider} from '@/components/InputBlurContextProvider';
import {KeyboardDismissibleFlatListContextProvider} from '@/components/KeyboardDismissibleFlatListContextProvider';
import {KeyboardProviderWrapper} from '@/components/KeyboardProviderWrapper';
import {KeyboardStateProvider} from '@/components/KeyboardStateProvider';
import {KorundListItemProvider} from '@/components/KorundListItemProvider';
import {LocaleContextProvider} from '@/components/LocaleContextProvider';
import {ModalProvider} from '@/components/ModalProvider';
import {PortalHost} from '@/components/Portal';
import {ScrollOffsetContextProvider} from '@/components/ScrollOffsetContextProvider';
import {SidePanelContextProvider} from '@/components/SidePanelContextProvider';
import {SVGDefinitionsProvider} from '@/components/SVGDefinitionsProvider';
import {ThemeIllustrationsProvider} from '@/components/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/ThemeProvider';
import {ThemeStylesProvider} from '@/components/ThemeStylesProvider';
import {WideRHPContextProvider} from '@/components/WideRHPContextProvider';

type Provider = ComponentType<{children: ReactNode}>;

/** Keeps the place of a provider whose feature is not in the app yet. */
const Reserved: Provider = ({children}) => children;

/** From the outermost to the innermost. The order matters: each may read the ones before it. */
export const PROVIDERS: readonly Provider[] = [
    KorundListItemProvider,
    CurrentUserPersonalDetailsProvider,
    ThemeProvider,
    ThemeStylesProvider,
    ThemeIllustrationsProvider,
    SVGDefinitionsProvider,
    Reserved, // HTMLEngineProvider
    PortalHost,
    LocaleContextProvider,
    Reserved, // PopoverContextProvider
    CurrentReportIDContextProvider,
    ScrollOffsetContextProvider,
    Reserved, // AttachmentModalContextProvider
    Reserved, // PickerStateProvider
    EnvironmentProvider,
    CustomStatusBarAndBackgroundContextProvider,
    ActiveElementRoleProvider,
    Reserved, // ActionSheetAwareScrollViewProvider
    Reserved, // PlaybackContextProvider
    Reserved, // FullScreenContextProvider
    Reserved, // VolumeContextProvider
    Reserved, // VideoPopoverMenuContextProvider
    KeyboardProviderWrapper,
    KeyboardStateProvider,
    KeyboardDismissibleFlatListContextProvider,
    Reserved, // SearchRouterContextProvider
    Reserved, // ProductTrainingContextProvider
    InputBlurContextProvider,
    FullScreenBlockingViewContextProvider,
    FullScreenLoaderContextProvider,
    ModalProvider,
    SidePanelContextProvider,
    Reserved, // LedgerraCardContextProvider
    Reserved, // KYCWallContextProvider
    WideRHPContextProvider,
];
