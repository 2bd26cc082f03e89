/*
 * Opens the sections of the gallery and reads the browser's accessibility tree, so names are
 * judged as a screen reader gets them, whatever attribute or text they come from. Controls without
 * a name are then traced back to their elements, to make a failure readable.
 */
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
  'every button, field and progress bar in the UI kit has a name for screen readers',
  async ({ page, open, expectConsoleErrors }) => {
    expectConsoleErrors(communityProfileOfGuest);
    await open('arvel://developer/gallery');
    const sections = page.getByTestId('GALLERY').locator('[aria-expanded=false]');
    await sections.first().waitFor();
    // From the last to the first: then an open section neither moves the closed ones nor changes their order.
    const closedSections = (await sections.all()).reverse();
    // The index equals the number of sections already open, so `nth` waits for the one just
    // clicked: the third click waits for index 2.
    for (const [openCount, section] of closedSections.entries()) {
      await section.click();
      await page.getByTestId('GALLERY_SECTION').nth(openCount).waitFor({ state: 'attached' });
    }

    const session = await page.context().newCDPSession(page);
    const { nodes } = await session.send('Accessibility.getFullAXTree');
    const controls = nodes.filter(({ ignored, role }) => !ignored && namedRoles.has(String(role?.value)));
    // Guards against an empty success, since a gallery that failed to open would have no nameless
    // controls either.
    assert.ok(controls.length > 200, `only ${controls.length} elements were found`);
    const nameless = controls.filter(({ name }) => !String(name?.value ?? '').trim());
    // The tree holds only node ids, so the attributes are fetched to show which element lacks a
    // name.
    const descriptions = await Promise.all(
      nameless.map(({ backendDOMNodeId }) =>
        session.send('DOM.describeNode', { backendNodeId: backendDOMNodeId }),
      ),
    );
    assert.deepEqual(
      descriptions.map(({ node }) => node.attributes?.join(' ')),
      [],
    );
    // ARIA does not support `aria-selected` on buttons.
    assert.equal(await page.locator(':is(button, [role=button])[aria-selected]').count(), 0);
  },
  // The whole kit on one page is slow to render on a busy machine.
  { timeout: 300_000 },
);
