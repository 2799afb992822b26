/*
 * Builds the gallery examples for attachments: video previews and controls, thumbnails, receipts,
 * e-receipts, file tiles and a share code. An example pairs a name with a render function, and
 * small helpers supply the frame around the content. inBox gives a clipped box of a set size,
 * while plain leaves the content at its own size; poster and controls build on them with a full
 * set of default props that a caller can change. Elements handed to these helpers are created when
 * the module loads, but the View around them is created when render runs. The offline family
 * borrows inBox, plain, poster and fileTile, so a change to their defaults reaches both families.
 */
import type {ComponentProps, ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {QRShare} from '@/components/attachments/qr/QRShare';
import {EReceipt, EReceiptWithSizeCalculation} from '@/components/attachments/receipts/EReceipt';
import {PDFThumbnailError} from '@/components/attachments/receipts/PDFThumbnail';
import {ReceiptImage} from '@/components/attachments/receipts/ReceiptImage';
import {ThumbnailImage} from '@/components/attachments/thumbnails/ThumbnailImage';
import {VideoPlayerControls} from '@/components/attachments/video/controls/VideoPlayerControls';
import {VideoErrorIndicator} from '@/components/attachments/video/VideoIndicators';
import {VideoPlayerPreview} from '@/components/attachments/video/VideoPlayerPreview';
import {DefaultAttachmentView} from '@/components/attachments/viewers/DefaultAttachmentView';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {anExpense} from '../../tests/builders';
import {PICTURE} from '../picture';
import type {Example, Family} from '../types';

const {SHOW, VOLUME_ONLY} = CONST.VIDEO_PLAYER.CONTROLS_STATUS;
const nothing = () => {};

/**
 * Height comes before width, because more examples change the height: passing 130, 366 gives a box
 * 366 wide and 130 high. The maxWidth lets the box shrink in a narrow card, and the hidden
 * overflow is what cuts square content to the rounded corners.
 */
export const inBox = (name: string, content: ReactNode, height = 180, width = 300): Example => ({
    name,
    render: () => <View style={{width, height, maxWidth: '100%', borderRadius: 12, overflow: 'hidden'}}>{content}</View>,
});

/**
 * A View stretches its children across its width by default; flex-start stops that, so content
 * that computes its own size, such as a thumbnail, is seen at that size.
 */
export const plain = (name: string, content: ReactNode): Example => ({name, render: () => <View style={{alignItems: 'flex-start'}}>{content}</View>});

/**
 * The changes are spread last, so they win over the defaults. That holds for an explicit undefined
 * too: thumbnailUrl: undefined takes PICTURE away and does not fall back to it. The duration is
 * written as 83 here but as 83_000 in controls, so don't copy values from one to the other.
 */
export const poster = (name: string, changes?: Partial<ComponentProps<typeof VideoPlayerPreview>>) =>
    plain(
        name,
        <VideoPlayerPreview
            videoUrl="https://example.com/tour.mp4"
            fileName="tour.mp4"
            thumbnailUrl={PICTURE}
            isAuthTokenRequired={false}
            videoDimensions={{width: 1600, height: 900}}
            videoDuration={83}
            isDeleted={false}
            onShowModalPress={nothing}
            onLongPress={nothing}
            {...changes}
        />,
    );

/**
 * Lays the controls over a picture, which comes first in the fragment so that the controls are
 * drawn after it. The height of 180 is repeated only because width follows it in the argument
 * list; a width left out arrives as undefined, and inBox then uses its default of 300.
 */
const controls = (name: string, changes: Partial<ComponentProps<typeof VideoPlayerControls>>, width?: number) =>
    inBox(
        name,
        <>
            <ReceiptImage source={PICTURE} />
            <VideoPlayerControls
                duration={83_000}
                position={31_000}
                isPlaying
                small={false}
                shouldShowTime
                controlsStatus={SHOW}
                style={{bottom: 8}}
                togglePlayCurrentVideo={nothing}
                seekPosition={nothing}
                enterFullScreen={nothing}
                showPopoverMenu={nothing}
                {...changes}
            />
        </>,
        180,
        width,
    );

/**
 * The name goes unescaped into two attributes and the link text, so pass plain file names without
 * quotes, ampersands or angle brackets. Budget.xlsx yields a link whose href and source attribute
 * are both /files/1/Budget.xlsx.
 */
export const fileTile = (name: string) => `<a href="/files/1/${name}" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="/files/1/${name}">${name}</a>`;

const CARD_PAYMENT = anExpense(undefined, {merchant: 'Harbour Hotel', spend: 41_800, mccGroup: 'Hotel', cardName: 'Company card 4412'});
/**
 * The spend equals the sum of the sub-rates: 2 × 8000 + 2 × 1500 = 16,000 + 3,000 = 19,000. Change
 * them together, or the total of the e-receipt will disagree with its lines.
 */
const PER_DIEM = anExpense(undefined, {
    transactionID: '503',
    merchant: 'Portugal',
    spend: 19_000,
    comment: {
        customUnit: {
            subRates: [
                {id: '1', name: 'Full day', quantity: 2, rate: 8000},
                {id: '2', name: 'Breakfast', quantity: 2, rate: 1500},
            ],
        },
    },
});

/**
 * The video examples cover the edges of the preview: a landscape one from the defaults, an upright
 * one of 900 by 1600, and one with NaN for size and duration. Read as seconds, 3723 is 1 hour, 2
 * minutes and 3 seconds, so it calls for an hours part that 83 does not.
 */
export const attachments: Family = {
    name: 'Attachments',
    examples: [
        poster('Video'),
        poster('Video, upright and long', {videoDimensions: {width: 900, height: 1600}, videoDuration: 3723}),
        poster('Video of which nothing is known', {
            thumbnailUrl: undefined,
            videoDimensions: {width: Number.NaN, height: Number.NaN},
            videoDuration: Number.NaN,
        }),
        controls('Controls', {}),
        controls('Controls, paused in a narrow message', {isPlaying: false, small: true, shouldShowTime: false}, CONST.VIDEO_PLAYER.MIN_WIDTH),
        controls('Controls, volume only', {controlsStatus: VOLUME_ONLY}),
        inBox('Video that failed', <VideoErrorIndicator />, 260),
        inBox('Video that failed, in a message', <VideoErrorIndicator isPreview />),
        plain('Thumbnail', <ThumbnailImage previewSourceURL={PICTURE} altText="Hills" imageWidth={600} imageHeight={400} />),
        plain('Thumbnail, missing', <ThumbnailImage previewSourceURL={undefined} altText="Hills" imageWidth={600} imageHeight={300} />),
        inBox('Receipt', <ReceiptImage source={PICTURE} />),
        inBox('Receipt that is no picture', <ReceiptImage isThumbnail fileExtension="docx" />),
        inBox('Receipt, missing', <ReceiptImage />),
        inBox('PDF that cannot be read', <PDFThumbnailError />),
        plain('E-receipt of a card', <EReceipt transactionItem={CARD_PAYMENT} />),
        plain('E-receipt of a per diem', <EReceipt transactionItem={PER_DIEM} />),
        inBox('E-receipt in a card', <EReceiptWithSizeCalculation transactionItem={CARD_PAYMENT} />, 130, 366),
        {name: 'File in a message', render: () => <RenderHTML html={`${fileTile('Budget.xlsx')}<del>${fileTile('Draft.docx')}</del>`} />},
        inBox('File in the viewer', <DefaultAttachmentView name="Budget.xlsx" />),
        inBox('File that failed to load', <DefaultAttachmentView name="Harbour.jpg" icon="ReceiptSlash" reason="It could not be loaded." />, 220),
        {
            name: 'Share code',
            // Written out without a helper, so the code is not put in a frame, and the workspace
            // avatar is looked up on each render instead of at load.
            render: () => (
                <QRShare url="https://app.ledgerra.com/r/1" title="#design" subtitle="Larkspur Studio" svgLogo={getDefaultWorkspaceAvatar('Larkspur')} />
            ),
        },
    ],
};
