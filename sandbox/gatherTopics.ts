import { Hono } from 'hono';
import type { Env } from './env.ts';

/** One service out of the files of its folder: each file that exports routes is a topic, and needs no list. */
export function gatherTopics(files: Record<string, object>): Hono<Env> {
  const service = new Hono<Env>();
  const topics = Object.values(files).flatMap((file) => Object.values(file));
  for (const topic of topics) if (topic instanceof Hono) service.route('/', topic);
  return service;
}
