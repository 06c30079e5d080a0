import type { ComponentType, ReactNode } from 'react';

export type StoryArguments = Record<string, unknown>;
type Wrapper = ComponentType<{ children: ReactNode }>;

/** What a file in `stories/` holds. Arguments that the component doesn't take get a control all the same. */
interface StoryFile<Props> {
  title: string;
  component: ComponentType<Props>;
  defaultArguments?: Partial<Props> & StoryArguments;
  /** An argument with an action name is a callback, whose calls are logged under that name. */
  argumentSettings?: Record<string, { action: string }>;
  Wrapper: Wrapper;
  /** By name; their arguments lie over the default ones. */
  stories: Record<string, Partial<Props> & StoryArguments>;
}

export interface Story {
  title: string;
  name: string;
  Component: ComponentType<StoryArguments>;
  Wrapper: Wrapper;
  initialArguments: StoryArguments;
  argumentSettings: Record<string, { action: string }>;
}

export function defineStories<Props>(file: StoryFile<Props>): Story[] {
  const { title, Wrapper, defaultArguments, argumentSettings = {} } = file;
  // The controls can hand a component anything; the preview's error boundary answers for that.
  const Component = file.component as ComponentType<StoryArguments>;
  return Object.entries(file.stories).map(([name, ownArguments]) => ({
    title,
    name,
    Component,
    Wrapper,
    initialArguments: { ...defaultArguments, ...ownArguments },
    argumentSettings,
  }));
}
