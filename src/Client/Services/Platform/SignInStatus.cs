/*
 * Tells a sign-in callback the outcome; ThisComputer only reports Success.
 */
namespace Client.Services.Platform;

public enum SignInStatus { Success, Failed }
