/*
 * Reads and changes the running campaigns: GET returns them as JSON, and POST passes its parsed
 * body to `runCampaigns`.
 */
import { Hono } from 'hono';
import { type Env, emptyResponse } from '../http.ts';
import { runCampaigns, runningCampaigns } from '../world/campaigns.ts';

export const campaignControl = new Hono<Env>()
  .get('/campaigns', (c) => c.json(runningCampaigns()))
  .post('/campaigns', async (c) => {
    runCampaigns(await c.req.json());
    return emptyResponse(c);
  });
