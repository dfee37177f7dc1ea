/*
 * Names the states that an app update can be in.
 */
namespace Client.Services.Platform;

public enum UpdateAvailability { NotAvailable, Available, InProgress }
