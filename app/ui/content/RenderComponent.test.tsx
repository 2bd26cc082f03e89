/*
 * Feeds RenderComponent with blocks as the backend might send them, malformed ones included, and
 * checks the rendered output.
 */
import { render, screen } from '@testing-library/react-native';

import { IconEnum } from '@/ui/theme/icons';

import type { ContentBlock } from './contentBlock';
import { RenderComponent } from './RenderComponent';

/**
 * The cast lets the tests pass shapes that the type forbids, such as an unknown kind or missing
 * data.
 */
const renderBlock = (block: unknown) => render(<RenderComponent {...(block as ContentBlock)} />);

test('a list shows its items with bullets', () => {
  renderBlock({ kind: 'bulletList', data: [{ text: 'Jack' }, { text: 'Pump' }] });
  expect(screen.getAllByText('•')).toHaveLength(2);
  expect(screen.getByText('Pump')).toBeTruthy();
});

// Covers both ways to an empty result: the first block has data but an unknown kind, the other two
// have no data.
test.each([{ kind: 'video', data: { url: '/x' } }, { kind: 'text' }, {}])('leaves out %j', (block) => {
  renderBlock(block);
  expect(screen.toJSON()).toBeNull();
});

// "constructor" is a property that plain objects inherit, so it must not pass for an icon name.
test.each([
  ['danger', 1],
  ['constructor', 0],
  [undefined, 0],
])('a prompt with the icon %s shows %i glyphs', (icon, count) => {
  renderBlock({ kind: 'prompt', data: { type: 'danger', icon, title: 'Hot', text: 'Let it cool' } });
  expect(screen.queryAllByText(IconEnum.Danger, { includeHiddenElements: true })).toHaveLength(count);
});

// A front value of 0 must be shown although it is falsy. The "all" value must not, because that
// column only heads a group.
test('table cells hold texts, numbers, blocks or nothing', () => {
  renderBlock({
    kind: 'table',
    data: {
      columns: [
        { title: 'Size', name: 'size' },
        { title: 'Pressure', name: 'all', columns: [{ name: 'front' }, { name: 'rear' }] },
      ],
      rows: [
        { size: 'R16', front: 0, rear: null, all: 'unseen' },
        { size: { kind: 'text', data: { text: 'R17' } } },
      ],
    },
  });
  expect(['Size', 'Pressure', 'R16', '0', 'R17'].map((text) => !!screen.queryByText(text))).not.toContain(
    false,
  );
  expect(screen.queryByText('unseen')).toBeNull();
});

// The data object itself exists, so the block is not skipped and Table has to cope with the
// missing lists.
test('a table without columns and rows is empty', () => {
  expect(() => renderBlock({ kind: 'table', data: {} })).not.toThrow();
});
