namespace Client.Services.Platform;

/// <summary>Replaces the game by a newer one while the player waits.</summary>
public interface IAppUpdateService
{
    (UpdateAvailability Availability, bool IsImmediateAllowed) GetUpdateInfo();

    /// <returns>Whether it has begun.</returns>
    bool StartImmediateUpdate(int requestCode);
}
