/*
 * Says whether a service can be used; Unknown, the zero value, stands until it answers.
 */
namespace Client.Services.Platform;

public enum DependencyStatus { Unknown, Available, Unavailable }
