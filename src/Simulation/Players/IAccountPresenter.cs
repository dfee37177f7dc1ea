using Simulation.Places;

namespace Simulation.Players;

/// <summary>News of the player rather than the company: settings, sign-in, other players, and what the server decides about the account.</summary>
public interface IAccountPresenter
{
    /// <summary>The texts or the times of the planned notifications are out of date.</summary>
    /// <param name="cancelScheduled">Also drop those that are planned, if the player wants none.</param>
    void NotificationsOutdated(bool cancelScheduled) { }

    /// <summary>The player has decided about advertisements, so they may begin.</summary>
    void AdConsentGiven() { }

    /// <summary>The server says whether the player gets rewards without advertisements.</summary>
    void NoAdsAnswered(bool hasNoAds) { }

    /// <summary>A request was collected, which may earn an achievement.</summary>
    void RequestCollected(RequestLength length) { }

    void SignInChanged() { }
    void LeaderboardChanged() { }
    void RemindersChanged() { }

    /// <summary>Opens the pages where the players of the game meet.</summary>
    void CommunityOpened() { }

    /// <summary>The player joins the community. For the first visit there are notes.</summary>
    /// <param name="notes">How many.</param>
    /// <param name="collect">Grants them, when the player takes them.</param>
    void CommunityJoined(int notes, Action collect) { }

    /// <summary>The account belongs to another company: connect again, from the beginning.</summary>
    void ProfileSwitched() { }

    /// <summary>The server has begun the player's company anew: load and connect again.</summary>
    void ProgressReset() { }

    /// <summary>The server has deleted the company, as the player asked.</summary>
    void Deleted() { }

    /// <summary>The server allows the console.</summary>
    void ConsoleActivated() { }

    void CheatStatusChanged() { }
}
