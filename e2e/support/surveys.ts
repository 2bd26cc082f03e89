/*
 * Gathers the locators and actions that survey tests share, bound to one running app. Locators are
 * looked up again at each use, so the parts can be created before the app opens.
 */
import { whenNotBusy } from './buttons';
import { closeDialog } from './forms';
import type { Journey } from './phone';

export function findSurveyParts(app: Journey) {
  const { page, texts, control } = app;
  const dialog = page.getByRole('dialog');
  return {
    dialog,
    save: whenNotBusy(page.getByRole('button', { name: texts.common.save, exact: true })),
    card: (text: string) => page.getByTestId('SURVEY_CARD').filter({ hasText: text }),
    slider: (name: string) => page.getByRole('slider', { name }),
    textbox: (name: string) => page.getByRole('textbox', { name }),
    // Exact, because role names otherwise match substrings: "Нет" would also find longer labels.
    tick: (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true }).click(),
    closeDialog: (title: string) => closeDialog(app, title),
    readBodies: async (operation: string) =>
      ((await control(`requests?operation=${operation}`)) as { body: Record<string, unknown> }[]).map(
        ({ body }) => body,
      ),
  };
}
