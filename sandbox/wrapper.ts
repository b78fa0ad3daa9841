import { fieldsOf } from './env.ts';

/** What a group is called and says: a part of its own in the form, as JSON. */
export async function readWrapper(wrapper: File | string | undefined) {
  const text = wrapper instanceof Blob ? await wrapper.text() : (wrapper ?? '{}');
  return fieldsOf<{ title: string; description: string }>(JSON.parse(text));
}
