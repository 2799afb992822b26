/*
 * Lists the context providers that App puts around the views inside its root view. The list is
 * only data: App hands it to ComposeProviders, and the place of an entry decides what it encloses.
 * ThemeProvider is third and ThemeStylesProvider fourth, so the styles can draw on the theme, but
 * the theme can't draw on the styles. A new provider belongs after those whose contexts it reads
 * and before those that read its own. The splash screen state and the initial URL lie further out
 * in App, within reach of all of these; the account dialogs in Ledgerra lie further in, out of
 * reach.
 */
import type {ComponentType, ReactNode} from 'react';
import {ProductTrainingContextProvider} from '@/components/account/ProductTraining';
import {AttachmentModalContextProvider} from '@/components/attachments/AttachmentModalContextProvider';
import {
    FullScreenContextProvider,
    PlaybackContextProvider,
    VideoPopoverMenuContextProvider,
    VolumeContextProvider,
} from '@/components/attachments/video/contexts';
import {ActionSheetAwareScrollViewProvider} from '@/components/kit/wrappers/ActionSheetAwareScrollView';
import {PortalHost} from '@/components/kit/wrappers/Portal';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {ActiveElementRoleProvider} from '@/components/providers/ActiveElementRoleProvider';
import {CurrentReportIDContextProvider} from '@/components/providers/CurrentReportIDContextProvider';
import {CurrentUserPersonalDetailsProvider} from '@/components/providers/CurrentUserPersonalDetailsProvider';
import {EnvironmentProvider} from '@/components/providers/EnvironmentProvider';
import {FullScreenBlockingViewContextProvider} from '@/components/providers/FullScreenBlockingViewContextProvider';
import {FullScreenLoaderContextProvider} from '@/components/providers/FullScreenLoaderContextProvider';
import {InputBlurContextProvider} from '@/components/providers/InputBlurContextProvider';
import {KeyboardDismissibleFlatListContextProvider} from '@/components/providers/KeyboardDismissibleFlatListContextProvider';
import {KeyboardProviderWrapper} from '@/components/providers/KeyboardProviderWrapper';
import {KeyboardStateProvider} from '@/components/providers/KeyboardStateProvider';
import {KorundListItemProvider} from '@/components/providers/KorundListItemProvider';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {OptionsListContextProvider} from '@/components/providers/OptionsListContextProvider';
import {ScrollOffsetContextProvider} from '@/components/providers/ScrollOffsetContextProvider';
import {SearchContextProvider} from '@/components/providers/SearchContextProvider';
import {SearchRouterContextProvider} from '@/components/providers/SearchRouterContextProvider';
import {SidePanelContextProvider} from '@/components/providers/SidePanelContextProvider';
import {SVGDefinitionsProvider} from '@/components/providers/SVGDefinitionsProvider';
import {ThemeIllustrationsProvider} from '@/components/providers/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@/components/providers/ThemeStylesProvider';
import {WideRHPContextProvider} from '@/components/providers/WideRHPContextProvider';
import {CustomStatusBarAndBackgroundContextProvider} from '@/components/shell/CustomStatusBarAndBackground';
import {LedgerraCardContextProvider} from '@/hooks/cards/useLedgerraCardContext';
import {KYCWallContextProvider} from '@/hooks/expenses/KYCWallContext';

/**
 * What fits into the list: a component that can do with children alone. One that requires another
 * prop has no way to get it here, so it has to take its settings from the store, from a context
 * further out or from a wrapper of its own. Optional props are left at their defaults. The list is
 * built once, when the module loads, and should stay the same while the app runs: if an entry came
 * or went between two renders, React would mount everything inside that place anew, and the state
 * held there, down to the open pages, would be lost.
 */
type Provider = ComponentType<{children: ReactNode}>;

/** From the outermost to the innermost. The order matters: each may read the ones before it. */
export const PROVIDERS: readonly Provider[] = [
    KorundListItemProvider,
    CurrentUserPersonalDetailsProvider,
    ThemeProvider,
    ThemeStylesProvider,
    ThemeIllustrationsProvider,
    SVGDefinitionsProvider,
    HTMLEngineProvider,
    SearchContextProvider,
    PortalHost,
    LocaleContextProvider,
    CurrentReportIDContextProvider,
    ScrollOffsetContextProvider,
    AttachmentModalContextProvider,
    EnvironmentProvider,
    CustomStatusBarAndBackgroundContextProvider,
    ActiveElementRoleProvider,
    ActionSheetAwareScrollViewProvider,
    PlaybackContextProvider,
    FullScreenContextProvider,
    VolumeContextProvider,
    VideoPopoverMenuContextProvider,
    KeyboardProviderWrapper,
    KeyboardStateProvider,
    KeyboardDismissibleFlatListContextProvider,
    SearchRouterContextProvider,
    ProductTrainingContextProvider,
    InputBlurContextProvider,
    FullScreenBlockingViewContextProvider,
    FullScreenLoaderContextProvider,
    OptionsListContextProvider,
    ModalProvider,
    SidePanelContextProvider,
    LedgerraCardContextProvider,
    KYCWallContextProvider,
    WideRHPContextProvider,
];
