/*
 * Shows the answer to a verified code, which arrives as the arguments of the route: the address as
 * the message, further information below it. Either may be missing and is then left blank. The
 * button calls close without arguments, whatever it passes itself.
 */
import type { RetrieveEmailResult } from '#data/models/signIn.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';

export default page('/successRetrieveEmail', { view: AccountVerifiedView });

function AccountVerifiedView({ args }: { args: RetrieveEmailResult }) {
  const { text } = useTexts();
  const close = useClosePage();
  return (
    <BrandScaffold
      scrollBody={
        <StatusMessageCard
          title={text('retrieveEmailSuccessTitle')}
          message={args.registered_email ?? ''}
          description={args.information ?? ''}
        />
      }
      bottomPanel={<BottomActionPanel onPrimary={() => close()} />}
    />
  );
}
