import { startAt } from '../../../e2e/support/startAt';
import { steerUnit, UNIT_VIN } from '../../../e2e/support/unit';
import { untilStill } from '../../../e2e/support/untilStill';
import { backAndForth } from '../frames';
import { measureScrolling } from '../measureScrolling';

const MESSAGES_PER_SECOND = 5;

export const measure = () =>
  measureScrolling('the remote control of a unit that reports five times a second', {
    // Many short movements, because the screen is short: a single one would cover only three updates.
    strokes: backAndForth(900, 5),
    openList: async (phone) => {
      const { page } = phone;
      await startAt(phone, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
      await page.getByTestId('ZAVOZ_COMMAND.HORN_ON').waitFor();
      // The small map is rendered last, and then moves to the car.
      await untilStill(page.getByTestId('ZAVOZ_REMOTE_CONTROL').locator('.map-marker'));

      let count = 0;
      const reports = setInterval(() => {
        count += 1;
        const state = { ENGINE_TEMP: 20 + (count % 70), FUEL_VALUE: 90 - (count % 50) };
        // The last request can fail because the sandbox is already closed.
        steerUnit(phone, { state }).catch(() => undefined);
      }, 1000 / MESSAGES_PER_SECOND);
      page.on('close', () => clearInterval(reports));
      return page.getByTestId('ZAVOZ_REMOTE_CONTROL.SCROLL_VIEW');
    },
  });
