/*
 * Grants the configured rewards for invitations and referrals. RewardPlayer asks
 * GetRewardPlayerConfig for the condition, action and reward list that belong to the type, stops
 * if the condition fails, and otherwise runs the action before it gives the rewards one by one.
 * The methods are static and work on the sandbox passed in, whose IsClient flag decides who grants
 * and who reports.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads.Chat;

namespace Simulation.Events;

/// <summary>The rewards of players who invite each other.</summary>
public sealed partial class SandboxEventProcessor
{
    private static readonly Action Nothing = () => { };

    /// <summary>Gives none when there is no reward of that type.</summary>
    public static RewardPlayerConfig? GetRewardPlayerConfig(SandboxData sandbox, RewardPlayerParam data)
    {
        var invite = sandbox.Player!.Invite;
        // The condition is evaluated here, when the config is built, while the action waits until
        // RewardPlayer calls it.
        return data.Type switch
        {
            "invite" => new()
            {
                RewardConditionSatisfied = !invite.Claimed,
                RewardConditionalAction = () => invite.Claimed = true,
                RewardsList = Parameters.Current.InviteeRewards,
            },
            "referral" => new()
            {
                RewardConditionSatisfied = true,
                RewardConditionalAction = sandbox.IsClient ? Presenters.Account.LeaderboardChanged : Nothing,
                RewardsList = Parameters.Current.InviterRewards,
            },
            _ => null,
        };
    }

    public static void RewardPlayer(SandboxData sandbox, RewardPlayerParam data)
    {
        if (string.IsNullOrEmpty(data.Type))
        {
            sandbox.LogError("data is null, cannot determine action");
            return;
        }
        if (GetRewardPlayerConfig(sandbox, data) is not { } config) return;
        if (!config.RewardConditionSatisfied)
        {
            sandbox.LogNoTrace("Player has already claimed reward(s), not rewarding again");
            return;
        }

        // For an invite this sets Claimed, so a later call finds the condition false and gives
        // nothing.
        config.RewardConditionalAction();
        // The server always gives. The client gives only if ConsumedByServer is false; otherwise
        // it just logs and reports to analytics.
        var isGranted = !sandbox.IsClient || !data.ConsumedByServer;
        List<string> granted = [];
        foreach (var proxy in config.RewardsList)
        {
            // Null entries and those without a bundle reward are skipped.
            if (proxy?.BundleReward is not { } reward) continue;
            if (isGranted) reward.GiveReward(sandbox, doublePurchaseValue: false, isPurchase: false);
            granted.Add(Describe(reward));
        }
        sandbox.LogNoTrace("Rewards:", isGranted ? string.Join(", ", granted) : "already rewarded by server");
        if (sandbox.IsClient) Presenters.Analytics.PlayerRewarded(config.RewardsList, data.Type);
    }

    /// <summary>
    /// Builds log text only, such as "2 x Coal" for an IntValue of 2 and a type Coal.
    /// </summary>
    private static string Describe(Parameters.PlayerBundleReward reward) => reward switch
    {
        Parameters.VehicleBundleReward vehicle => $"{vehicle.IntValue} x {vehicle.VehicleType} lvl {vehicle.LevelValue}",
        Parameters.ShipBundleReward ship => $"{ship.IntValue} lvl {ship.LevelValue}",
        _ => $"{reward.IntValue} x {reward.Type}",
    };

    public sealed class RewardPlayerConfig
    {
        /// <summary>The reward may be granted now.</summary>
        public bool RewardConditionSatisfied;

        /// <summary>Runs once, right before.</summary>
        public Action RewardConditionalAction = Nothing;

        public List<Parameters.PlayerBundleRewardJsonProxy> RewardsList = [];
    }
}
