/*
 * Reads publications and their tags from the world, either one by id or a page of them. Nothing is
 * changed here.
 */
import { PublicationsApi } from '@/api/content/PublicationsApi';
import { PublicationTagsApi } from '@/api/content/PublicationTagsApi';

import { findOrRefuse } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = {
  ...handlersFor(PublicationsApi, {
    publicationControllerFind: ({ world, params }) => findOrRefuse(world.publications, params.id),
    publicationControllerFindMany: ({ world, query }) => {
      const type = query.get('filter[type]');
      const tagIds = query.getAll('filter[tags][]');
      // Type and tags must both match when given, but one shared tag is enough: a publication
      // tagged A and B is found by a filter for B and C.
      const found = world.publications.filter(
        (publication) =>
          (!type || publication.type === type) &&
          (tagIds.length === 0 || publication.tags.some(({ id }) => tagIds.includes(id))),
      );
      return paginate(found, query);
    },
  }),

  ...handlersFor(PublicationTagsApi, {
    publicationTagControllerFind: ({ world, params }) => findOrRefuse(world.publicationTags, params.id),
    publicationTagControllerFindMany: ({ world, query }) => paginate(world.publicationTags, query),
  }),
};
