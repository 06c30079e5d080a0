/** The screen has a language switch of its own, for the driver who stands beside the phone's owner. */
export const GUIDELINES = {
  english: {
    heading: 'Please follow the following guidelines to get the best results',
    items: [
      'Make sure the subject is in a well-lit environment/room.',
      'Please have a clear background.',
      'Make sure the subject is not wearing a cap, hat, mask, or sunglasses.',
      'Pescribed glasses are allowed.',
      'Please ensure that the images being captured are from an eye-level of the subject.',
    ],
  },
  hindi: {
    heading: 'सर्वोत्तम परिणाम प्राप्त करने के लिए कृपया निम्नलिखित दिशानिर्देशों का पालन करें',
    items: [
      'सुनिश्चित करें कि विषय अच्छी रोशनी वाले वातावरण/कमरे में है।',
      'कृपया स्पष्ट पृष्ठभूमि रखें।',
      'सुनिश्चित करें कि व्यक्ति ने टोपी, मास्क या धूप का चश्मा नहीं पहना है।',
      'निर्धारित चश्मे की अनुमति है।',
      'कृपया सुनिश्चित करें कि कैप्चर की जा रही छवियां विषय की आंखों के स्तर पर हैं।',
    ],
  },
};

/**
 * Taken from the keys above, so it is 'english' or 'hindi' now, and a language added there joins
 * by itself. A new entry needs both a heading and a list of items, in the order in which they
 * should be read, or code that picks by language can't treat them alike.
 */
export type GuidelinesLanguage = keyof typeof GUIDELINES;
