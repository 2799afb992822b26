/*
 * Checks that text, gap, link and full stop read as one sentence, in Latin and in East Asian
 * scripts.
 */
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {SentenceWithLink} from './SentenceWithLink';

beforeAll(startTestApp);

// The last text already ends with its full stop, so none follows the link.
test.each([
    ['Check out our', 'pricing page', 'Check out our pricing page.'],
    ['以下标签导入自您的', 'NetSuite', '以下标签导入自您的 NetSuite。'],
    ['ダウングレードできます。', 'サブスクリプション', 'ダウングレードできます。サブスクリプション'],
])('"%s" and the link "%s" make one sentence', async (text, link, sentence) => {
    const {container} = await renderInApp(<SentenceWithLink text={text} link={link} />);
    expect(container.textContent).toBe(sentence);
});
