/*
 * Renders two kinds of content: a fixed list of typed blocks, each passed to the block renderer,
 * and one HTML string given to the HTML renderer. Both samples are constants, so the section has
 * no state.
 */
import type { ContentBlock } from '@/ui/content/contentBlock';
import { HtmlContent } from '@/ui/content/HtmlContent';
import { RenderComponent } from '@/ui/content/RenderComponent';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { GallerySample } from '../GallerySample';

/**
 * Covers the variations within a kind: a heading with and without a number, prompts of two types,
 * and a table with grouped columns. Row keys match the names of the innermost columns, so the
 * pressure group has no cell of its own, only front and rear. Cells may hold text, a number, null
 * or a nested block, as the second row shows. The column widths add up to 130 + 110 + 110 + 200 =
 * 550, wider than a typical phone.
 */
const blocks: ContentBlock[] = [
  {
    kind: 'heading',
    data: { level: 1, number: 7, text: 'Давление в шинах и уход за колёсами в зимнее время' },
  },
  {
    kind: 'heading',
    data: { level: 3, text: 'Перед дальней поездкой проверьте все колёса, и запасное тоже' },
  },
  {
    kind: 'text',
    data: { text: 'Измеряйте давление на холодных шинах, не раньше чем через три часа после поездки.' },
  },
  { kind: 'heading', data: { level: 4, text: 'Что понадобится' } },
  {
    kind: 'bulletList',
    data: [{ text: 'Манометр' }, { text: 'Компрессор или насос, а зимой ещё и перчатки потеплее' }],
  },
  {
    kind: 'prompt',
    data: {
      type: 'danger',
      icon: 'danger',
      title: 'Опасность',
      text: 'Не накачивайте шину с повреждённой боковиной.',
    },
  },
  {
    kind: 'prompt',
    data: {
      type: 'warning',
      icon: 'warning',
      title: 'Внимание',
      text: 'Зимой давление падает вместе с температурой.',
    },
  },
  {
    kind: 'table',
    data: {
      columns: [
        { title: 'Размер', name: 'size', width: 130 },
        {
          title: 'Давление, бар',
          name: 'pressure',
          columns: [
            { name: 'front', width: 110 },
            { name: 'rear', width: 110 },
          ],
        },
        { title: 'Заметка', name: 'note', width: 200 },
      ],
      rows: [
        { size: '205/55 R16', front: 2.3, rear: 2.1, note: 'Летние' },
        {
          size: '215/50 R17',
          front: 2.4,
          rear: null,
          note: { kind: 'text', data: { text: 'Давление сзади зависит от загрузки багажника' } },
        },
      ],
    },
  },
  { kind: 'image', data: { url: '/images/1200x675/road.svg' } },
];

/**
 * Mixes ordinary tags with markup that is already escaped. Decoding the entities once turns the
 * first part into an h3 tag, while the doubly escaped ampersand needs two passes to become a
 * single character.
 */
const html =
  '&lt;h3&gt;Моторное масло&lt;/h3&gt;<p>Для <b>всех</b> двигателей &amp;amp; коробок, <i>кроме</i> дизельных. ' +
  '<a href="https://example.com">Подробнее</a> или <a href="javascript:alert(1)">нет</a></p>' +
  '<ul><li>5W-30, канистра четыре литра</li><li>Допуск A5/B5</li></ul><script>alert(1)</script>';

/**
 * The index works as a key because the block list is constant and is not reordered.
 */
export function ContentSection() {
  return (
    <>
      <GallerySample title="Blocks of the car manuals">
        {blocks.map((block, index) => (
          <RenderComponent key={index} {...block} style={sharedLayoutStyles.mt16} />
        ))}
      </GallerySample>
      <GallerySample title="HTML">
        <HtmlContent html={html} />
      </GallerySample>
    </>
  );
}
