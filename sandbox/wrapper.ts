import { fieldsOf } from './http.ts';

/** Parses the form field `wrapper`: the title and description of a group, as JSON. */
export async function readWrapper(wrapper: File | string | undefined) {
  const text = wrapper instanceof Blob ? await wrapper.text() : (wrapper ?? '{}');
  return fieldsOf<{ title: string; description: string }>(JSON.parse(text));
}
