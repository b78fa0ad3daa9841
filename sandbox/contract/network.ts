/*
 * Lists the requests about groups, invitations, payments and the carousel that pass the checks of
 * this service. Each key is split at its space into a method and a route, and its value limits the
 * query names, body fields and content type. The checks look for extra or mistyped values, so a
 * request that leaves out a listed field isn't refused, and null passes for every kind. Six
 * carousel entries share two objects, because they take nearly the same parameters.
 */
import type { AcceptedRequests } from './requestChecks.ts';

/**
 * Four entries use this same object, which works because the checks only read it. All nine names
 * are optional and their order doesn't matter. A request with another name, such as
 * `marketCountry`, is refused with status 400.
 */
const carouselRequest = {
  query: ['q', 'tags', 'categories', 'filters', 'props', 'direction', 'page', 'size', 'onlyCompleted'],
};
/**
 * Spreads the shared list, so a name added there is accepted by the two public searches as well.
 * `marketCountry` goes into a new array and stays refused for the other four entries.
 */
const publicCarouselRequest = { query: ['marketCountry', ...carouselRequest.query] };

/**
 * A digit pattern in a route keeps its check away from sibling paths. Without it,
 * `/sharingPost/:id` would also match `/sharingPost/publicFindPostData`, and its empty query list
 * would refuse `postId` and `token`. `body: 'number'` means the bare value: 42 passes, but an
 * object with `postId` 42 is refused. An `id` can be 42 or "42". Multipart entries use 'string'
 * even for counts and flags, because form fields arrive as text or files. A `type` without a body,
 * as for `validateSharingPost`, makes the Content-Type header mandatory even when nothing is sent.
 */
export const acceptedRequests: AcceptedRequests = {
  'GET /sharingServices/groups': {},
  'GET /carousel/getServices': {},
  'GET /carousel/publicGetServices': { query: ['marketCountry'] },
  'GET /carousel/getServicesByCategories': {},
  'GET /sharingServices/plans': { query: ['tag', 'onlyActivable'] },
  'GET /sharingServices/planInfo': { query: ['serviceId', 'language'] },
  'GET /sharingServices/savings': { query: ['servicesGroupsIds'] },
  'POST /feedback/save_feedback': {
    body: { sharingPostId: 'id', serviceId: 'id', action: 'string', questions: 'array' },
  },
  'GET /mines': { query: ['page', 'size', 'active'] },
  'GET /joined': { query: ['page', 'size'] },
  'GET /pending': { query: ['page', 'size'] },
  'GET /getUserActivePosts': { query: ['userId', 'page', 'size'] },
  'GET /network': { query: ['page'] },
  'GET /feed': { query: ['page'] },
  'GET /sharingServices/posts': { query: ['page', 'tag', 'servicesIds'] },
  'GET /search/byTitle': { query: ['title', 'page'] },
  'GET /sharingPost/:id{[0-9]+}': {},
  'GET /experiences/:id{[0-9]+}': {},
  'GET /experiences/all': {},
  'GET /sharingPost/publicFindPostData': { query: ['postId', 'token'] },
  'POST /checkIfPosMustBeHidden': { body: 'number' },
  'POST /sharingPost/update': {
    body: {
      sharingPostId: 'string',
      wrapper: 'file',
      coverLink: 'string',
      changeCover: 'string',
      totalSlots: 'string',
      isPublic: 'string',
      file: 'file',
    },
    type: 'multipart/form-data',
  },
  'POST /sharingPost/suspendPost': { body: 'number' },
  'POST /sharingPost/reActivatePost': { body: 'number' },
  'POST /sharingPost/validateSharingPost': {
    query: ['notificationId', 'declined'],
    type: 'application/json',
  },
  'POST /sharingPost/createSharingInvite': {
    body: { relation: 'string', postId: 'id', userId: 'number' },
  },
  'POST /sharingPost/acceptSharingInvite': { body: { notificationId: 'number', sharingRequestId: 'number' } },
  'POST /sharingPost/declineSharingInvite': {
    body: { notificationId: 'number', sharingRequestId: 'number' },
  },
  'POST /sharingPost/createInviteLink': { query: ['postId'] },
  'POST /sharingPost/createSelfSharingInvite': { body: { postId: 'number', token: 'string' } },
  'POST /advertising/getBanner': {
    body: { country: 'string', keywords: 'array', language: 'string', siteContext: 'string' },
  },
  'POST /userTracker/trackLoop': {
    body: {
      trackingData: 'object',
      url: 'string',
      referrer: 'string',
      postId: 'number',
      identifier: 'number',
    },
  },
  'POST /userTracker/trackUserMovements': {
    body: { sourceInfo: 'string', postsCard: 'array', serviceIds: 'array', searchInfo: 'string' },
  },
  'POST /sharingPost/quit': { body: { joinerId: 'number', sharingPostId: 'id', withPromo: 'boolean' } },
  'POST /sharingPost/suspendJoiner': { body: { joinerId: 'number', sharingPostId: 'id' } },
  'POST /paymentReminder': { body: { receiver: 'number', sharingPostId: 'id' } },
  'GET /suggested/:id{[0-9]+}': { query: ['byAdmin'] },
  'GET /utilities/migrate/hasNetflixToMigrate': {},
  'POST /utilities/migrate/netflix': {
    body: { postId: 'number', destinationServiceId: 'number', joinersToMigrate: 'array' },
  },
  'GET /utilities/migrate/netflix/check': { query: ['postId'] },
  'POST /sharingPost/create': {
    body: {
      wrapper: 'file',
      categoryId: 'string',
      totalAvailability: 'string',
      price: 'string',
      isPublic: 'string',
      frequency: 'string',
      relation: 'string',
      subscription: 'string',
      serviceId: 'string',
      coverLink: 'string',
      promoId: 'string',
      lowServicesAvailability: 'string',
      coverData: 'file',
    },
    type: 'multipart/form-data',
  },
  'POST /requests/paySharingRequest': { body: { sharingPostId: 'id', idempotencyId: 'string' } },
  'GET /requests/checkPaySharingRequests/:id': {},
  'POST /requests/confirmPayment': { body: 'string' },
  'GET /requests/getLastPaySharingRequests': { query: ['sharingPostId'] },
  'POST /sharingRequests/createSharingRequest': {
    body: { relation: 'string', postId: 'id', promoTag: 'string', promoFrequency: 'string' },
  },
  'POST /sharingRequests/cancelSharingRequest': { body: 'number' },
  'POST /sharingRequests/acceptSharingRequest': {
    body: { notificationId: 'number', sharingRequestId: 'number' },
  },
  'POST /sharingRequests/declineSharingRequest': {
    body: { notificationId: 'number', sharingRequestId: 'number' },
  },
  'GET /carousel/search': carouselRequest,
  'GET /carousel/byCategories': carouselRequest,
  'GET /carousel/byServiceLikes': carouselRequest,
  'GET /carousel/byFriends': carouselRequest,
  'GET /carousel/publicSearch': publicCarouselRequest,
  'GET /carousel/publicByCategories': publicCarouselRequest,
  'GET /carousel/networkMultiSearch': { query: ['q'] },
  'GET /getUserNetworkInfo': {},
};
