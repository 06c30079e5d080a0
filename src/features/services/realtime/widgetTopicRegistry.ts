/*
 * Records which widget follows which topics and asks the broker for each of them. A change goes
 * into the books first and then to the client if one is connected; the book added here lets a
 * later connection ask for the topics again. Messages come in through the general handlers and go
 * to the widgets whose topics match, once for each matching topic.
 */
import { addTopicBook, getConnectedClient, initSocket } from './connection';
import { setGeneralHandlers } from './messageRouter';
import type { TopicHandler } from './types';

/** The topics that widgets follow, by widget. These books are kept apart from those of the vehicles. */
const topicsByWidget = new Map<string, Set<string>>();
const handlers = new Map<string, TopicHandler>();

const listAllTopics = () => [...topicsByWidget.values()].flatMap((topics) => [...topics]);
const getTopics = (widgetId: string) => [...(topicsByWidget.get(widgetId) ?? [])];

function subscribe(topic: string, widgetId: string): void {
  topicsByWidget.set(widgetId, new Set([...getTopics(widgetId), topic]));
  initSocket();
  getConnectedClient()?.subscribe(topic);
}

/**
 * Deletes before it searches, so the broker is told to stop only when no widget follows the topic
 * any more.
 */
function unsubscribe(topic: string, widgetId: string): void {
  topicsByWidget.get(widgetId)?.delete(topic);
  if (!listAllTopics().includes(topic)) getConnectedClient()?.unsubscribe(topic);
}

addTopicBook(listAllTopics);

setGeneralHandlers('widget-messages', (topic, message) => {
  for (const [widgetId, topics] of topicsByWidget) {
    for (const followed of topics) {
      // Less its last character, so that a topic which ends in "#" matches all below it.
      if (topic.startsWith(followed.slice(0, -1))) handlers.get(widgetId)?.(topic, message);
    }
  }
});

export const widgetTopicRegistry = {
  subscribe,
  unsubscribe,
  getTopics,

  subscribeAll(topics: readonly string[] | null | undefined, widgetId: string): void {
    for (const topic of topics ?? []) subscribe(topic, widgetId);
  },

  unsubscribeAll(widgetId: string): void {
    // getTopics gives a copy, so the deletions don't disturb this loop.
    for (const topic of getTopics(widgetId)) unsubscribe(topic, widgetId);
  },

  setHandler(widgetId: string, handler: TopicHandler): void {
    handlers.set(widgetId, handler);
  },
};
