/*
 * Serves the address of a road assistance document by its slug, and the list of top dealers.
 */
import { DocumentsApi } from '@/api/content/DocumentsApi';
import { TopDealersApi } from '@/api/content/TopDealersApi';

import { assistanceTerms } from '../../../data/service/roadAssistance';
import { listTopDealers } from '../../../data/topDealers';
import { refuse } from '../../../Refusal';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = {
  ...handlersFor(DocumentsApi, {
    // The slug goes into the path only if assistanceTerms has it, so arbitrary request text never
    // becomes part of the address.
    documentControllerFindBySlug: ({ params: { slug = '' } }) =>
      assistanceTerms.has(slug)
        ? { file: { url: `/terms/${slug}.pdf` } }
        : refuse(404, 'not_found', 'No document has this slug.'),
  }),

  ...handlersFor(TopDealersApi, {
    topDealersListControllerFindMany: ({ query }) => paginate(listTopDealers(), query),
  }),
};
