import assert from 'node:assert/strict';

import { communityProfileOfGuest, journey } from '../../support/journey';

const namedRoles = new Set([
  'button',
  'checkbox',
  'combobox',
  'link',
  'progressbar',
  'radio',
  'searchbox',
  'slider',
  'switch',
  'textbox',
]);

journey(
  'whatever can be pressed, filled or waited for in the UI kit has a name for screen readers',
  async ({ page, open, expectConsoleErrors }) => {
    expectConsoleErrors(communityProfileOfGuest);
    await open('arvel://developer/gallery');
    const sections = page.getByTestId('GALLERY').locator('[aria-expanded=false]');
    await sections.first().waitFor();
    // From the last to the first: what a section holds then neither moves nor mimics those still to be opened.
    const closedSections = (await sections.all()).reverse();
    for (const [openCount, section] of closedSections.entries()) {
      await section.click();
      await page.getByTestId('GALLERY_SECTION').nth(openCount).waitFor({ state: 'attached' });
    }

    const session = await page.context().newCDPSession(page);
    const { nodes } = await session.send('Accessibility.getFullAXTree');
    const operable = nodes.filter(({ ignored, role }) => !ignored && namedRoles.has(String(role?.value)));
    assert.ok(operable.length > 200, `only ${operable.length} pieces were found`);
    const nameless = operable.filter(({ name }) => !String(name?.value ?? '').trim());
    const places = await Promise.all(
      nameless.map(({ backendDOMNodeId }) =>
        session.send('DOM.describeNode', { backendNodeId: backendDOMNodeId }),
      ),
    );
    assert.deepEqual(
      places.map(({ node }) => node.attributes?.join(' ')),
      [],
    );
    assert.equal(await page.locator(':is(button, [role=button])[aria-selected]').count(), 0);
  },
  // The whole kit on one page is slow to draw on a busy machine.
  { timeout: 300_000 },
);
