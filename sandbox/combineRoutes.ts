import { Hono } from 'hono';
import { type AcceptedRequests, requestChecks } from './contract/requestChecks.ts';
import type { Env } from './http.ts';

/** Combines all routes that the files of a service's folder export. */
export function combineRoutes(files: Record<string, object>, acceptedRequests: AcceptedRequests): Hono<Env> {
  const service = new Hono<Env>().route('/', requestChecks(acceptedRequests));
  const topics = Object.values(files).flatMap((file) => Object.values(file));
  for (const topic of topics) if (topic instanceof Hono) service.route('/', topic);
  return service;
}
