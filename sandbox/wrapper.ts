import { fieldsOf } from './env.ts';

/** Parses the JSON part `wrapper` of a form, which contains the texts of a group. */
export async function readWrapper(wrapper: File | string | undefined) {
  const text = wrapper instanceof Blob ? await wrapper.text() : (wrapper ?? '{}');
  return fieldsOf<{ title: string; description: string }>(JSON.parse(text));
}
