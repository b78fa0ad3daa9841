import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { inLanguage } from '../../seeds/support.ts';
import { imageUrl } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import { languageOf } from '../../world/languageOf.ts';
import { missionsOf } from '../../world/missions.ts';

export const missions = new Hono<Env>().get('/missions/getMissionsDescriptions', signedIn, (c) =>
  c.json(
    missionsOf(c.var.account).map(({ name, text, points, isCompleted }) => ({
      missionName: name,
      description: inLanguage(text, languageOf(c.var.account)),
      imagePath: imageUrl(`missions/${name.toLowerCase()}.svg`),
      points,
      completed: isCompleted,
    })),
  ),
);
