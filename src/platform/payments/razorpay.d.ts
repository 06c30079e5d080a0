/** The library's entry point names no types; this is the part that the app calls. */
declare module 'react-native-razorpay' {
  const RazorpayCheckout: { open: import('./types').OpenCheckout };
  export default RazorpayCheckout;
}
