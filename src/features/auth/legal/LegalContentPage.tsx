/*
 * Presents the legal text that came with the route arguments, so nothing is fetched here. The text
 * is put into the cubit and read back from its state for display. A marker behind the text reports
 * when it comes into view, which sets hasReadToEnd and enables the accept button. A press runs
 * accept(), and its outcome comes back through the listener as a toast or as the step to the next
 * screen.
 */
import { useEffect, useRef } from 'react';
import { showLogoutSheet } from '#blocks/logout/showLogoutSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import type { LegalContentArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './LegalContentPage.module.css';
import { TermsAcceptanceCubit } from './TermsAcceptanceCubit.ts';

export default page('/legalContent', {
  holders: () => ({ terms: new TermsAcceptanceCubit(get(UserRepository), get(UserDataCubit)) }),
  start: ({ terms }, { content }) => terms.setContent(content),
  view: LegalContentPage,
});

/** Shows a legal text. One that is to be accepted can only be accepted, or left by logging out. */
function LegalContentPage({ terms, args }: { terms: TermsAcceptanceCubit; args: LegalContentArgs }) {
  const { text } = useTexts();
  const { content, hasReadToEnd, status } = useHolder(terms);
  // Both values last for one emission, so they are acted on in a listener. Done while rendering, a
  // toast or a navigation could be repeated by a re-render.
  useHolderListener(terms, ({ message, isAccepted }) => {
    if (message !== null) showToastMessage(message);
    if (isAccepted) openNextScreen(null);
  });

  // Built for each text, but placed on the page only when args.isToBeAccepted is set.
  const acceptButton = (
    <PrimaryButton label={text('accept')} enabled={hasReadToEnd} onPressed={() => void terms.accept()} />
  );
  return (
    <BrandScaffold
      title={args.title}
      showCloseButton
      onClose={args.isToBeAccepted ? showLogoutSheet : undefined}
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <HtmlTextView html={content?.description ?? ''} className={css.text}>
          <EndOfText onSeen={terms.setReadToEnd} />
        </HtmlTextView>
      }
      bottomPanel={args.isToBeAccepted && <BottomActionPanel content={acceptButton} />}
    />
  );
}

/** Also seen when the whole text fits on the page. */
function EndOfText({ onSeen }: { onSeen: () => void }) {
  const end = useRef<HTMLDivElement>(null);
  // Runs again whenever onSeen changes. setReadToEnd is an arrow function kept in a field of the
  // cubit, so it stays the same between renders; an inline function would make a new observer
  // after each render.
  useEffect(() => {
    // The observer also reports once right after observe(), so a short text counts as read without
    // scrolling.
    const observer = new IntersectionObserver(entries => entries.some(entry => entry.isIntersecting) && onSeen());
    if (end.current) observer.observe(end.current);
    return () => observer.disconnect();
  }, [onSeen]);
  return <div ref={end} className={css.end} />;
}
