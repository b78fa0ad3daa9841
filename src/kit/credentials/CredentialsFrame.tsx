import type { FormEvent, ReactNode, Ref } from 'react';
import { notRecorded } from '../notRecorded';
import './CredentialsForm.css';

interface CredentialsFrameProps {
  ref: Ref<HTMLFormElement>;
  isValid: () => boolean;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** The form around credentials: nobody records them, and no browser fills in others. */
export function CredentialsFrame({ ref, isValid, onSubmit, children }: CredentialsFrameProps) {
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isValid()) onSubmit();
  };
  return (
    <form
      {...notRecorded}
      ref={ref}
      className="CredentialsForm"
      noValidate
      autoComplete="off"
      onSubmit={submit}
    >
      {children}
    </form>
  );
}
