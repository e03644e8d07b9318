import { IdentityContext } from "@foundation/loading/identity";

import { FallbackUI } from "./root/FallbackUI";
import { FitStack } from "./root/FitStack";
import { fitIdentity, useAuthStore } from "./shared-core/auth/useAuthStore";
import { ToastProvider } from "./shared-core/toasts/ToastProvider";

/** The module's screens, for the host to mount inside its navigation container. Each user gets a fresh stack. */
export function HelivaFitRoot() {
  const userId = useAuthStore(({ isAuthenticated, user }) => (isAuthenticated ? user?.id : undefined));
  if (userId === undefined) return <FallbackUI />;

  return (
    <IdentityContext key={userId} value={fitIdentity}>
      <ToastProvider>
        <FitStack />
      </ToastProvider>
    </IdentityContext>
  );
}
