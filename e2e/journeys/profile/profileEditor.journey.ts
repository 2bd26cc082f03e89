/*
 * Edits a profile through its screen and checks what reaches the server, also when requests fail,
 * lose their responses or meet newer data. findEditor supplies the locators that the journeys
 * share, and faults set in the sandbox shape the answers. The journeys compare the stored profile
 * or the recorded requests with the input, since a closed editor alone does not prove what was
 * saved. The last two cover how the editor leads to an invalid field, and the deletion of the
 * account.
 */
import assert from 'node:assert/strict';

import type { CommunityProfileResponse } from '@/api/community/userRecords';
import type { ProfileResponse } from '@/api/users/ProfileApi';

import { whenNotBusy } from '../../support/buttons';
import { communityProfileOfGuest, type Journey, journey } from '../../support/journey';
import { pickFiles } from '../../support/pickFiles';
import { openRoute, prepareStart, start, startAt } from '../../support/startAt';

const PHOTO = 'app/assets/images/app/favicon.png';

/**
 * Locators are looked up at each use, so this can be called before the editor is open, and the
 * result stays valid after it closes and opens again. Names match exactly, so a longer label that
 * contains the same words is not picked.
 */
function findEditor({ page, texts }: Journey) {
  const editor = page.getByTestId('PROFILE_EDITING_SCREEN');
  const button = (name: string) => editor.getByRole('button', { name, exact: true });
  return {
    editor,
    button,
    field: (label: string) => editor.getByRole('textbox', { name: label, exact: true }),
    save: () => whenNotBusy(button(texts.common.save)).click(),
  };
}

journey(
  'a user changes name, photo, birth date, topics and phone number',
  async (app) => {
    const { page, texts, control } = app;
    const { community, profile } = texts;
    const { editor, button, field, save } = findEditor(app);
    const callApi = await startAt(app, 'Profile');
    await page.getByTestId('PROFILE_SCREEN.EDIT_BUTTON').click();
    // The stored birth date shows that the profile has loaded. Input typed before that could be
    // replaced by the loaded values.
    await editor.getByText('12.04.1988').waitFor();

    // This number is refused, and the message must appear before the next one is typed, so that
    // both checks really take place.
    await field(profile.phone).fill('9000000002');
    await field(profile.phone).press('Enter');
    await editor.getByText(profile.phoneChange.cannotUsePhone).waitFor();
    await field(profile.phone).fill('9115556677');
    // The name is typed key by key into an emptied field, so the editor has to cope with every
    // state in between, starting with no name.
    await field(profile.name).fill('');
    await field(profile.name).pressSequentially('Варя');

    await editor.getByText('12.04.1988').click();
    await page.getByTestId('BIRTH_DATE.DATA_PICKER').fill('1990-05-17');
    await page.getByRole('button', { name: 'Готово' }).click();

    await button('Photo').tap();
    // The wait is set up before the file is picked. The id in the response is later compared with
    // the photo in the stored profile.
    const upload = page.waitForResponse(
      (response) => response.url().includes('/files/') && response.request().method() === 'POST',
    );
    await pickFiles(page, profile.selectPhoto, PHOTO);
    const { id: photoId } = (await (await upload).json()) as { id: string };

    await editor.getByText(community.community, { exact: true }).click();
    await editor.getByRole('radio', { name: profile.name, exact: true }).click();
    // The first topic is already chosen, so this click removes it and the next one adds another.
    // The stored tags must end as trips and questions.
    await button('Советы').click();
    await button('Вопросы').click();
    await editor.getByRole('radio', { name: `${community.profile.profileAppearance} 2` }).click();
    await save();

    await page.getByText('+7 (911) 555-66-77.').waitFor();
    const checks = await control<unknown[]>('requests?path=/api/profile/phone/is-available');
    // The refused number and the accepted one make two checks.
    assert.equal(checks.length, 2, "each new number must be checked once, and the user's own number never");
    const { code } = await control<{ code: string }>('codes/last?phone=79115556677');
    await page.getByTestId('CODE_INPUT').fill(code);
    await page.getByTestId('PHONE_VERIFICATION').waitFor({ state: 'detached' });
    // The field may be on a page of the editor that is out of view, so it needs to be attached,
    // not visible.
    await editor.getByText('17.05.1990').waitFor({ state: 'attached' });

    // The new phone number is confirmed, so this save closes the editor.
    await save();
    await editor.waitFor({ state: 'detached' });
    const tab = page.getByTestId('PROFILE_SCREEN');
    await tab.getByText('Варя').waitFor();
    await tab.getByText('+7 (911) 555-66-77').waitFor();

    const stored = await callApi<ProfileResponse>('/users/v1/profile');
    // The first ten characters are the date without the time. A conversion through local midnight
    // could move it to a neighbouring day.
    assert.deepEqual([stored.photo?.id, stored.birthDate?.slice(0, 10)], [photoId, '1990-05-17']);
    const { tags, backgroundImage } = await callApi<CommunityProfileResponse>('/community/v3/profile');
    assert.deepEqual(
      tags?.map(({ id }) => id),
      ['tag-trips', 'tag-questions'],
    );
    assert.equal(backgroundImage?.id, 'city-63AEC1-bg');
    // The new name must also reach a post written by the user, not just the profile.
    await openRoute(page, 'CommunityPostDetail', { id: 'post-album' });
    await page.getByText('Варя', { exact: true }).first().waitFor();
  },
  // West of Greenwich, midnight in UTC falls on the previous day.
  { context: { timezoneId: 'America/Los_Angeles' } },
);

journey('data that failed to load is not overwritten, and a failed save shows a message', async (app) => {
  const { page, texts, control, sandboxUrl, expectConsoleErrors } = app;
  const { common, connection, profile } = texts;
  const { editor, button, field, save } = findEditor(app);
  // Counts the recorded requests of one API operation, so a test can prove that a write was not
  // sent.
  const countWrites = async (operation: string) =>
    (await control<unknown[]>(`requests?operation=${operation}`)).length;
  const endFaults = () => fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });

  expectConsoleErrors(/status of 503/, /net::ERR_.*\/users\/v1\/profile/);
  // The start is split in two, so that the faults are in place before the app sends its first
  // request. They have no limit on times and last until endFaults removes them.
  await prepareStart(app, {});
  for (const path of ['/community/v3/profile', '/users/v1/profile']) {
    await control('faults', { path, method: 'GET', status: 503 });
  }
  await start(app, {});
  await openRoute(page, 'UserProfileEdit');
  await editor.getByText(profile.partlyLoaded).waitFor();
  // The name is there although both profile requests fail, so the editor is partly filled.
  assert.equal(await field(profile.name).inputValue(), 'Вера');

  await field(profile.name).fill('Варя');
  await field(profile.setup.aboutMe).fill('Новый текст');
  await save();
  await editor.getByText(profile.partlySaved).waitFor();
  // Neither profile was loaded, so writing it could replace stored values with blanks. The new
  // text about the user has to wait in the form.
  assert.equal(await countWrites('profileControllerUpdate'), 0);
  assert.equal(await countWrites('communityProfileV3ControllerUpdate'), 0);

  await endFaults();
  await button(common.tryAgain).click();
  // The loaded date and topic show that the retry filled in the missing parts, and the typed text
  // must outlive it.
  await editor.getByText('12.04.1988').waitFor();
  await editor.getByText('Советы').waitFor({ state: 'attached' });

  await control('faults', { path: '/users/v1/profile', method: 'PATCH', kind: 'drop' });
  await save();
  await editor.getByText(connection.notConnection).waitFor();
  await endFaults();
  await save();
  await editor.waitFor({ state: 'detached' });

  const updates = await control<{ body: unknown }[]>('requests?operation=profileControllerUpdate');
  // Only the changed field is sent. Values that failed to load at first would show up in this body
  // if the editor sent them along.
  assert.deepEqual(updates.at(-1)?.body, { aboutMe: 'Новый текст' });
  assert.equal(await countWrites('communityProfileV3ControllerUpdate'), 0);
});

journey('a save keeps a name saved without a response, and one changed on another device', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { connection, profile } = texts;
  const { editor, field, save } = findEditor(app);
  expectConsoleErrors(/net::ERR_.*\/api\/profile/);
  const callApi = await startAt(app, 'Profile');
  const tab = page.getByTestId('PROFILE_SCREEN');

  await openRoute(page, 'UserProfileEdit');
  // The server stores the name, but the app sees a failed request. The second save must then
  // succeed and leave the name in place.
  await control('faults', { path: '/api/profile', method: 'PATCH', kind: 'drop-response', times: 1 });
  await field(profile.name).fill('Варя');
  await save();
  await editor.getByText(connection.notConnection).waitFor();
  await save();
  await editor.waitFor({ state: 'detached' });
  await tab.getByText('Варя').waitFor();

  // Changes the last name past the app, as another device would, so what the app holds is now out
  // of date.
  await callApi('/api/profile', { last_name: 'Новая' }, 'PATCH');
  await openRoute(page, 'UserProfileEdit');
  await field(profile.setup.aboutMe).fill('Новый текст');
  await save();
  await editor.waitFor({ state: 'detached' });
  const { firstName, lastName, aboutMe } = await callApi<ProfileResponse>('/users/v1/profile');
  // All three changes must survive. An editor that sent back its whole copy would restore the old
  // last name.
  assert.deepEqual([firstName, lastName, aboutMe], ['Варя', 'Новая', 'Новый текст']);
});

journey('an invalid field on another page of the editor scrolls into view with the focus', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { auth, community, profile, system } = texts;
  const { editor, button, field, save } = findEditor(app);
  // Waits until the field has the focus and lies inside the window. A page off to the left gives a
  // negative left edge, and in a window 700 high a field that ends at 720 fails.
  const untilFocused = async (label: string) =>
    page.waitForFunction(
      (element) => {
        const { left, top, bottom } = element!.getBoundingClientRect();
        return element === document.activeElement && left >= 0 && top >= 0 && bottom <= innerHeight;
      },
      await field(label).elementHandle(),
    );
  expectConsoleErrors(/status of 409/);
  await startAt(app, 'UserProfileEdit');

  const email = field(profile.email);
  await email.fill('vera@');
  await editor.getByText(community.community, { exact: true }).click();
  // The invalid address is on a page that is now out of view, yet it must still disable the save
  // button here.
  await button(texts.common.save).and(page.locator(':disabled')).waitFor();
  await button(profile.checkPage.replace('{0}', profile.personalInfo)).click();
  await editor.getByText(system.validation.invalidMailFormat).waitFor();
  await untilFocused(profile.email);
  await email.fill('vera@example.com');

  await field(auth.labels.username).fill('vera.new');
  // Moves away from the user name, so that the refusal has to bring its page back.
  await editor.getByText(community.community, { exact: true }).click();
  await editor.getByRole('radio', { name: profile.name, exact: true }).click();
  const body = { code: 'already_exists', message: 'Taken' };
  // The server, not the form, finds this error, so the code in the answer has to be matched to the
  // field for the user name.
  await control('faults', { path: '/api/profile', method: 'PATCH', status: 409, times: 1, body });
  await save();
  await editor.getByText(auth.errors.byLabel.usernameNotAvailable).waitFor();
  await untilFocused(auth.labels.username);
});

journey('deleting the account works after a lost response and signs the user out', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { deleteAccount } = texts.profile;
  const { button } = findEditor(app);
  const chooseInAlert = async (name: string) => {
    await button(deleteAccount.button).click();
    await page.getByRole('alertdialog').getByRole('button', { name }).click();
  };

  // The requests of the sign-out get a 401, because the account no longer exists.
  expectConsoleErrors(/\/api\/profile\/delete/, /status of 401/, communityProfileOfGuest);
  await startAt(app, 'UserProfileEdit');
  const request = { path: '/api/profile/delete', method: 'DELETE', times: 1 };
  // The two faults apply once each: the first attempt is refused, the second deletes the account
  // but loses its answer, and the third meets neither.
  await control('faults', { ...request, status: 503 });
  await control('faults', { ...request, kind: 'drop-response' });

  // Cancelling must send nothing. A request sent here would use up the first fault and raise the
  // final count to 4.
  await chooseInAlert(texts.common.alertCancel);
  await chooseInAlert(texts.common.alertOK);
  // The messages are expected in the order of the faults. Each must vanish before the next try, so
  // that an old one is not taken for a new one.
  for (const message of [`${deleteAccount.error}: Failed on demand`, texts.connection.unconfirmed]) {
    await page.getByText(message).waitFor();
    await page.getByText(message).waitFor({ state: 'hidden' });
    await chooseInAlert(texts.common.alertOK);
  }
  // The missing refresh token shows that the sign-out also cleared what was stored, not just the
  // screen.
  await page.waitForFunction(() => !localStorage.getItem('profile:refresh_token'));
  await page.getByTestId('TAB_NEWS').waitFor();

  const requests = await control<{ method: string }[]>('requests?path=/api/profile/delete');
  // One request for each confirmed try: refused, unanswered, and the last one, after which the app
  // signs out.
  assert.equal(requests.filter(({ method }) => method === 'DELETE').length, 3);
});
