import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';
import { storePicture } from '../../uploads.ts';

export const avatar = new Hono<Env>().post('/updateAvatar', signedIn, async (c) => {
  c.var.account.image = await storePicture(fieldsOf<{ data: File }>(c.var.body).data);
  return emptyResponse(c);
});
