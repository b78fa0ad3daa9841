import { lazy } from 'react';
import { Route, Routes } from 'react-router';

const LoginActivityPage = lazy(() => import('./loginActivity/LoginActivityPage'));

export function AuthRoutes() {
  return (
    <Routes>
      <Route path="/account/login-activity/*" element={<LoginActivityPage />} />
      <Route path="*" element={null} />
    </Routes>
  );
}
