/*
 * Pays out what the configuration promises for a finished module and shows it in a dialog. The
 * module machine's LastStateProcessed event calls OnTutorialFinished, which finds the entry by the
 * module's name and passes its rewards one by one to Claim. Claim sends the server its event,
 * where the type has one, and returns the matching reward for the dialog.
 */
using Client.Hud;
using Client.Rewards;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Tutorial;

// The rewards of a module that was played to its end.
public sealed partial class TutorialExecutionManager
{
    public void OnTutorialFinished()
    {
        var name = TutorialHandler.Module?.Name;
        // Only the configured name is trimmed, and case counts. Without a module the name is null
        // and matches no entry, so nothing is claimed or shown.
        if (Parameters.Current.TutorialCompletionRewards.Find(entry => entry.ModuleName.Trim() == name) is not { } earned) return;

        // Claim sends events, so the results are gathered into a list at once: going through a
        // lazy query twice would claim twice. OfType drops the nulls.
        List<Reward> rewards = [.. earned.Rewards.Select(proxy => Claim(proxy.BundleReward)).OfType<Reward>()];
        var title = Texts.Translate("Tutorial/TUTORIAL_REWARD_TITLE");
        // Anchors fly to a counter that only shows when it's asked for.
        var counters = rewards.Exists(static reward => reward is PlayerTokenReward) ? HUDFlags.TopPanelWithTokens : HUDFlags.TopPanel;
        // The claims have been sent by now, whether or not there is a dialog to show them.
        UIReceivedItemsDialog.Current?.SetData(title, rewards, static () => ResourceUIHandler.Current?.DynamicHUD.RefreshFeedback(), counters);
        UIReceivedItemsDialog.Current?.Show();
    }

    /// <summary>The server gives its side now; this end gets its own from the dialog that reveals it.</summary>
    private static Reward? Claim(Parameters.PlayerBundleReward reward)
    {
        var (server, amount) = (SandboxData.Client!.SendEvent, reward.IntValue);
        switch (reward.Type)
        {
            case Parameters.PlayerRewardType.Coins:
                server.AddCoins(amount);
                return new CoinsReward { Value = amount };
            case Parameters.PlayerRewardType.EventTickets:
                server.AddEventTickets(amount);
                return new EventTicketsReward { Value = amount };
            case Parameters.PlayerRewardType.Fuel:
                server.AddFuel(amount);
                return new FuelReward { Value = amount };
            case Parameters.PlayerRewardType.Notes:
                server.AddNotes(amount);
                return new NotesReward { Value = amount };
            case Parameters.PlayerRewardType.Token:
                // Amount and token type have to agree with the reward returned below, or the two
                // sides would differ.
                server.AddTokens(new(amount, PlayerToken.TokenType.Voyage));
                return new PlayerTokenReward { Value = new() { Amount = amount, TokenType = PlayerToken.TokenType.Voyage } };
            // Needs the derived type for variant and level; a Vehicle entry of another class falls
            // to the default. No event is sent here.
            case Parameters.PlayerRewardType.Vehicle when reward is Parameters.VehicleBundleReward vehicles:
                return new VehicleReward
                {
                    Value = new() { Amount = amount, Type = vehicles.VehicleType, Variant = vehicles.Variant, Level = vehicles.LevelValue },
                };
            // A type without a case sends nothing and is left out of the dialog.
            default:
                return null;
        }
    }
}
