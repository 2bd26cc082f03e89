/*
 * Serves the app's settings, version, technical works and content blocks, and checks referral
 * codes. Apart from the version and the fixed ZEZ code, the answers come from the world.
 */
import { AppVersionsApi } from '@/api/content/AppVersionsApi';
import { ConfigApi } from '@/api/content/ConfigApi';
import { ContentDataApi } from '@/api/content/ContentDataApi';
import { CheckCodeResponseTypeEnum } from '@/api/content/enumerations';
import { ReferalApi } from '@/api/content/ReferalApi';
import { TechWorksApi } from '@/api/content/TechWorksApi';

import { version } from '../../../../package.json';
import { refuse } from '../../../Refusal';
import { handlersFor, paginate } from '../../routing/handler';

/** The only code of the ZEZ programme. The referral codes of all users are valid too. */
const ZEZ_CODE = 'ZEZ2026';

export const handlers = {
  ...handlersFor(ConfigApi, { configControllerFind: ({ world }) => ({ ...world.appConfig }) }),

  // The app's own version, so that no user is asked to update.
  ...handlersFor(AppVersionsApi, { appVersionControllerFindActualVersions: () => [{ version }] }),

  ...handlersFor(TechWorksApi, {
    techWorkControllerFindMany: ({ world, query }) => paginate(world.techWorks, query),
  }),

  ...handlersFor(ContentDataApi, {
    contentDataControllerFind: ({ world, query }) => {
      const name = query.get('name') ?? '';
      // Object.hasOwn ignores inherited keys, so a name such as "toString" gets a 404 instead of
      // reaching Object.prototype.
      if (!Object.hasOwn(world.contentBlocks, name)) refuse(404, 'not_found', 'No block has this name.');
      // The block is sent as JSON text inside the JSON response, so the client has to parse data
      // once more.
      return { data: JSON.stringify(world.contentBlocks[name]) };
    },
  }),

  ...handlersFor(ReferalApi, {
    referalCodeControllerCheckReferalCode: ({ world, query }) => {
      // Only the input is normalised: "zez2026" with spaces around it matches, but a profile's
      // referralCode must be stored in upper case to be found.
      const code = query.get('code')?.trim().toUpperCase();
      if (code === ZEZ_CODE) return { status: 'success', type: CheckCodeResponseTypeEnum.Zez };
      const isKnown = world.profiles.some(({ referralCode }) => referralCode === code);
      // An unknown code is an ordinary answer with the status "error", not a refusal.
      return { status: isKnown ? 'success' : 'error', type: null };
    },
  }),
};
