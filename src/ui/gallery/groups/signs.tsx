/*
 * Shows badges, messages, text controls and other small signs, most of them in several states side
 * by side. Nearly all are static elements; the page dots need a wrapper that remembers the current
 * page. Some samples are awkward on purpose, such as encoded entities, HTML with scripts in it and
 * a link scheme that no app is meant to answer.
 */
import { useState } from 'react';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { BlackTag } from '#ui/controls/badges/BlackTag.tsx';
import { CountBadge } from '#ui/controls/badges/CountBadge.tsx';
import { DefaultBadge } from '#ui/controls/badges/DefaultBadge.tsx';
import { UnreadDot } from '#ui/controls/badges/UnreadDot.tsx';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { LoadingLine } from '#ui/controls/LoadingLine.tsx';
import { PageDots } from '#ui/controls/PageDots.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import { PhoneLinkText } from '#ui/controls/texts/PhoneLinkText.tsx';
import { WebNavigationBar } from '#ui/controls/WebNavigationBar.tsx';
import { doNothing, longText } from '#ui/gallery/samples.ts';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { openUrlOrShowMessage } from '#ui/links/openLink.ts';

const basket = 'assets/images/icons/icon_cart_bag_vsm.svg';
const row = { display: 'flex', alignItems: 'center', gap: 24 };

/**
 * The counts 0, 7 and 10 cover none, one digit and two digits. JSX decodes entities once, so
 * BidiText still receives encoded ones. In the HTML sample, cleanHtml keeps neither the script nor
 * the onerror attribute, and either would have set the document title, so an unchanged title is
 * the sign that neither ran. The "app:" link loses its address, and the missing picture loses its
 * src once loading fails. The second HTML sample has no tags or entities, so it is shown without
 * waiting for the cleaner.
 */
export const signs = {
  CountBadge: (
    <div style={row}>
      <CountBadge icon={basket} count={0} />
      <CountBadge icon={basket} count={7} />
      <CountBadge icon={basket} count={10} />
    </div>
  ),
  'VerifiedBadge, DefaultBadge, BlackTag, UnreadDot': (
    <div style={row}>
      <VerifiedBadge isVerified onVerify={doNothing} />
      <VerifiedBadge isVerified={false} onVerify={doNothing} />
      <DefaultBadge />
      <BlackTag label="Offer" />
      <UnreadDot />
    </div>
  ),
  PageDots: <Dots />,
  Spinner: <Spinner />,
  LoadingLine: (
    <div style={{ position: 'relative' }}>
      <LoadingLine />
    </div>
  ),
  ErrorMessageView: (
    <>
      <ErrorMessageView message="Please enter your email address" />
      <ErrorMessageView message={longText} />
    </>
  ),
  PhoneLinkText: (
    <PhoneLinkText
      text="If you need assistance, please contact us at 800 4357 and we are here to help"
      number="800 4357"
    />
  ),
  LineFittedText: (
    <div style={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 12 }}>
      <LineFittedText text={longText} />
      <LineFittedText text="Short" />
    </div>
  ),
  WebNavigationBar: <WebNavigationBar canGoBack canGoForward={false} onBack={doNothing} onForward={doNothing} />,
  BidiText: <BidiText>Wheels &amp;amp;amp; tyres &amp;lt; 20&amp;quot;</BidiText>,
  HtmlTextView: (
    <>
      <HtmlTextView
        html={`<h2>Warranty</h2><p>Covers <b>three</b> years. <a href="https://example.com">Read on</a>,
          <a href="app:settings">settings</a> <img src="x" onerror="document.title='harmed'"><img src="/missing.png"></p>
          <ul><li>Engine</li><li>Battery</li></ul><script>document.title='harmed'</script>`}
      />
      <HtmlTextView html={'Not in HTML:\ntwo lines'} />
    </>
  ),
  openUrlOrShowMessage: (
    <PrimaryButton
      label="Open an app"
      onPressed={() => void openUrlOrShowMessage('zovir://', 'There is no such app')}
    />
  ),
  EmptyStateView: (
    <>
      <EmptyStateView icon="assets/images/icons/menu/ic_faq.svg" message="No addresses are available!" />
      <EmptyStateView icon={brandAssets.headerLogo} message="Offers &amp; News not available!" />
    </>
  ),
};

/**
 * The dots and the button share one index, so moving either way keeps them in step. The remainder
 * wraps the button round: from 3, (3 + 1) % 4 gives 0. The 4 there must equal the count given to
 * PageDots.
 */
function Dots() {
  const [index, setIndex] = useState(1);
  return (
    <>
      <PageDots label="Pages" count={4} currentIndex={index} onIndexChanged={setIndex} />
      <PrimaryButton label="Next page" onPressed={() => setIndex((index + 1) % 4)} />
    </>
  );
}
