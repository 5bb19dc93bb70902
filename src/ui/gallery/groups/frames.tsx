/*
 * Shows full-page controls in the gallery. Such controls don't fit into a list, so each specimen
 * in frames is a button that pushes a route, and framePages says what is drawn at that route. The
 * two tables meet only through the path: startGallery looks the pushed path up among the group's
 * pages. A new full-page specimen therefore needs an entry in both.
 */
import { useState } from 'react';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page, type RoutePath } from '#frame/navigation/routes.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import countryPicker from '#ui/controls/countryPicker/CountryPickerPage.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { TwoPaneLayout } from '#ui/controls/layout/TwoPaneLayout.tsx';
import { StepIndicatorPage } from '#ui/controls/steps/StepIndicatorPage.tsx';
import { BrandMessagePage } from '#ui/frames/BrandMessagePage.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ErrorStateView } from '#ui/frames/ErrorStateView.tsx';
import { doNothing, longText } from '#ui/gallery/samples.ts';

/**
 * Built once when the module loads and shared by the form, the two panes and the steps. React
 * elements are mere descriptions, so each place where they are drawn keeps its own field state.
 * The labels double as keys and must stay unique.
 */
const form = ['First name', 'Last name', 'Email', 'City', 'Street', 'House', 'Floor', 'Note'].map(label => (
  <AppTextField key={label} label={label} />
));
const column = { display: 'grid', gap: 16 };

/**
 * Each key must equal the path given to page, as the gallery finds the page by the key. A path
 * that is missing here still opens, but as the empty placeholder from startGallery.
 */
export const framePages = {
  '/noConnectivity': page('/noConnectivity', { view: () => <ErrorStateView serviceDown={false} /> }),
  '/serverDown': page('/serverDown', { view: () => <ErrorStateView serviceDown /> }),
  '/forceUpdate': page('/forceUpdate', {
    view: () => <BrandMessagePage title="New version" message={longText} buttonLabel="UPDATE" onButton={doNothing} />,
  }),
  '/login': page('/login', {
    view: () => (
      <BrandScaffold
        title="Contact details"
        showBackButton
        showCloseButton
        scrollBody={<div style={column}>{form}</div>}
        bottomPanel={<BottomActionPanel onPrimary={doNothing} onSecondary={doNothing} />}
      />
    ),
  }),
  '/addInterest': page('/addInterest', {
    view: () => <BrandScaffold title="Saving" showBackButton isLoading body={longText} />,
  }),
  '/addCar': page('/addCar', {
    // The long title and uncappedBody go together with two panes, so that one page shows both a
    // crowded header and a wide body.
    view: () => (
      <BrandScaffold
        title="Two panes with a title that is much too long"
        showBackButton
        uncappedBody
        body={<TwoPaneLayout first={form} second={<p>{longText}</p>} />}
      />
    ),
  }),
  '/registrationSteps': page('/registrationSteps', { view: Steps }),
  '/countryListSelectionPage': countryPicker,
};

/**
 * Declared after framePages, which is fine because Steps reads it only when it is drawn, once the
 * whole module has run. The line break inside the second title is deliberate sample data.
 */
const steps = ['Showroom', 'Type of\nservice', 'Date & time', 'Summary'].map(title => ({ title }));

/**
 * Holds the current step for the whole page: the header's back button, "Next" and a tap on a step
 * all write the same state, and the indicator draws from it.
 */
function Steps() {
  const [step, setStep] = useState(1);
  return (
    <BrandScaffold
      title="Steps"
      showBackButton
      onBack={() => setStep(step - 1)}
      uncappedBody
      body={
        <StepIndicatorPage steps={steps} currentStep={step} onStepTapped={setStep}>
          <div style={column}>{form}</div>
        </StepIndicatorPage>
      }
      bottomPanel={<BottomActionPanel primaryText="Next" onPrimary={() => setStep(step + 1)} />}
    />
  );
}

/**
 * The cast only satisfies the type checker, which ties arguments to a path; the path that is
 * pushed is the one passed in. Use this just for pages that take no arguments. The service is
 * looked up on press, since these buttons are created on import, before startGallery registers the
 * services.
 */
const open = (label: string, path: RoutePath) => (
  <PrimaryButton label={label} onPressed={() => void get(NavigationService).pushRoute(path as '/addCar', undefined)} />
);

/**
 * Apart from open because this page needs arguments, and without a cast they are checked against
 * its path. The choice goes to doNothing, so picking a country changes nothing in the gallery.
 */
const chooseCountry = () =>
  get(NavigationService).pushRoute('/countryListSelectionPage', {
    selectedCountryId: 1,
    showPhoneCodes: true,
    onSelected: doNothing,
  });

export const frames = {
  'BrandScaffold, BottomActionPanel': open('Form', '/login'),
  'BrandScaffold, isLoading': open('Loading', '/addInterest'),
  TwoPaneLayout: open('Two panes', '/addCar'),
  StepIndicatorPage: open('Steps', '/registrationSteps'),
  CountryPickerPage: <PrimaryButton label="Country" onPressed={() => void chooseCountry()} />,
  BrandMessagePage: open('Message', '/forceUpdate'),
  ErrorStateView: (
    <>
      {open('No connection', '/noConnectivity')}
      {open('Backend down', '/serverDown')}
    </>
  ),
};
