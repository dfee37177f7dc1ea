/*
 * Stands between the company's state and the screen: level and area events become sequences, and
 * changed figures go to the counters. Stage is null without an audience or a sequence manager, and
 * then levels and areas are settled at once or a frame later without a show. Changes of coins,
 * notes and fuel share Count, which decides when a counter may move. Hud and the panels may be
 * absent, and then their updates are dropped.
 */
using Client.Contracts;
using Client.Diagnostics;
using Client.Flows;
using Client.Hud;
using Client.Inventories;
using Client.Overlays;
using Client.Rewards;
using Client.Rewards.Flights;
using Client.Sequences.Levels;
using Client.Services.Platform;
using Client.Startup;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences;

/// <summary>Celebrates what the company reaches, as soon as the player has eyes for it. The figures at the edge of the screen follow the company's.</summary>
internal sealed class PlayerPresenter : IPlayerPresenter
{
    private static GameSequenceManager? Stage => Audience.IsPresent ? GameSequenceManager.Current : null;
    private static ResourceUIHandler? Hud => ResourceUIHandler.Current;

    /// <summary>
    /// A dialog that doesn't exist counts as closed, since null passes these tests.
    /// RequestCompletedSequence.Hide and ReturnExperienceHandler.EndRewards drop their own active
    /// state before they ask for a level-up, or this would still be false for them.
    /// </summary>
    public bool IsReadyForLevelUp =>
        GameLoader.State == GameLoader.LoadingState.Loaded && UIManager.Current is not { IsPostponedLevelUpSequence: true }
        && !RequestCompletedSequence.IsActive && !ReturnExperienceHandler.IsActive && UIReceivedItemsDialog.Current is not { IsBusy: true }
        && ContractCompletedDialog.Current?.IsActive() != true;

    public void LevelReached()
    {
        // The level is read now, not in the later frame, so the report names the level reached
        // here.
        if (Stage is { } stage) stage.TriggerLevelUpSequence();
        else PassLevelUnseen(SandboxData.Client!, PlayerData.Client!.LevelInfo.Level);
    }

    public void AreaReached(SandboxAreaData area)
    {
        if (Stage is { } stage)
        {
            // The stage takes over from here. Unlocking below as well would open the area before
            // it is shown.
            stage.TriggerAreaUnlocked(area);
            return;
        }

        // With nobody to watch, the area opens at once, and a level that waited behind it gets its
        // turn.
        area.Unlock();
        PlayerData.Client?.TryBeginLevelUpSequence();
    }

    public void ExperienceChanged(int change) => Hud?.UpdateExperience(change);
    public void TokensChanged() => Hud?.UpdateTokens();
    public void DriversChanged() => Hud?.UpdateDrivers();
    public void BorderChanged() => Hud?.UpdateBorder();

    public void LevelChanged()
    {
        // A new level moves the bounds of the experience bar, so it is set afresh instead of by a
        // change.
        Hud?.UpdateLevel();
        Hud?.SetExperience();
    }

    public void BenefitsChanged()
    {
        Hud?.UpdateBoosters();
        Hud?.UpdateDrivers();
        Hud?.UpdateBorder();
        // what was needless on the shelves may be of use now
        UIHeadquartersPanel.Current?.InventoryHq.RefreshSoon();
    }

    public void CoinsChanged(int change)
    {
        if (change > 0) UIConsole.AddMoneyEarnedInSession(change);
        if (change < 0) Key.PassOverDoubleClick();
        // The lambda asks for Hud when it runs, not now, because the landing may come after the
        // handler has been replaced.
        Count(Parameters.PlayerRewardType.Coins, change, () => Hud?.UpdateCoins(change));
    }

    public void NotesChanged(int change)
    {
        if (change < 0) Key.PassOverDoubleClick();
        Count(Parameters.PlayerRewardType.Notes, change, () => Hud?.UpdateNotes(change));
    }

    public void FuelChanged(int change) => Count(Parameters.PlayerRewardType.Fuel, change, () => Hud?.UpdateFuel(change));

    /// <summary>
    /// Without an overlay manager there is nothing to take, and the answer is 0.
    /// </summary>
    public int TakeHangingCoins() => UIOverlayManager.Current?.OverlayRequestRewardHandler.TakeCoins() ?? 0;
    public void CoinsMissing(long coins, int notes, Action buyAndRetry) => UIManager.DoMissingSoftCurrency(coins, notes, buyAndRetry);
    /// <summary>
    /// Does nothing when no UIManager exists, and the caller isn't told.
    /// </summary>
    public void NotesMissing(string source) => UIManager.Current?.DoMissingHardCurrency(source);
    public void FuelMissing() => UIManager.DoMissingFuel();
    public void VoyageTokensMissing(PlayerToken token) => UIManager.Current?.DoMissingVoyageTokens(token);

    public void ScoreChanged(long score, string? region) => SocialServicesManager.ReportCompanyScore(score, region);

    /// <summary>A frame later: whatever brought the experience is told to the server first. With less, it couldn't take the price of the level.</summary>
    private static void PassLevelUnseen(SandboxData sandbox, int level) => MainThreadUtils.RunInUpdate(nameof(PlayerPresenter), () =>
    {
        // A reload within that frame puts another sandbox in place. The level belongs to the old
        // one, so it is neither reported nor followed up.
        if (SandboxData.Client != sandbox) return;

        // The report goes out before anything further begins. An area comes before the next level,
        // and AreaReached goes on to that level itself when the area is unseen.
        PlayerLevelUpSequence.Report(sandbox, level);
        if (!sandbox.Player!.TryBeginAreaUnlockSequence()) sandbox.Player.TryBeginLevelUpSequence();
    });

    /// <summary>Gains are counted when they have flown to their counter; the pay of a level waits for its card.</summary>
    private static void Count(Parameters.PlayerRewardType type, int change, Action update)
    {
        // A withheld sum goes to Hud by type and amount, and the update passed in is dropped.
        // Without a stage there is no card to wait for, so the usual way is taken.
        if (Stage is not null && PlayerData.Client is { IsBeingPaidForLevel: true }) Hud?.Withhold(type, change);
        else ParticleAttractorGlobal.AfterLanding(update);
    }
}
