/*
 * Tells whether an earlier sign-in still holds, which decides if ClientSignIn must ask again.
 */
namespace Client.Services.Platform;

public enum CredentialState { Revoked, Authorized, NotFound, Transferred }
