import type { Journey } from './journey';

/** Call it on the dealers map. Searches for the dealer in the list and picks it. */
export async function pickDealer({ page }: Journey, name: string) {
  const list = page.getByTestId('DEALERS_LIST');
  await list.getByPlaceholder('Search').fill(name.toUpperCase());
  const buttons = list.getByRole('button', { name: 'Pick a dealer' });
  await list.getByText(name).waitFor();
  await buttons.nth(1).waitFor({ state: 'detached' });
  await buttons.click();
  await list.waitFor({ state: 'detached' });
}
