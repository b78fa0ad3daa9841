import { useNavigate } from 'react-router';

/** Goes to the screen before, or home when the app was opened on this one. */
export function useGoBack(): () => void {
  const navigate = useNavigate();
  return () => {
    // The router numbers its entries; a step back from the first would leave the app.
    if (window.history.state?.idx > 0) navigate(-1);
    else navigate('/');
  };
}
