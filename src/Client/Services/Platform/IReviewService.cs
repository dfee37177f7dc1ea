namespace Client.Services.Platform;

/// <summary>Lets the player rate the game. Whether it shows anything is its own decision.</summary>
public interface IReviewService
{
    /// <returns>A ticket for one review; none after an error.</returns>
    Task<string?> RequestReviewFlow();

    /// <returns>Whether it went without an error.</returns>
    Task<bool> LaunchReviewFlow(string ticket);
}
