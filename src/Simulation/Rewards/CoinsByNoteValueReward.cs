using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Coins worth an amount of notes, so that the reward keeps up with the player.</summary>
public class CoinsByNoteValueReward : AmountReward
{
    /// <summary>The player level whose rate counts; below 1 the player's own.</summary>
    public int FixedLevel;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Coins += ValueForLevel(sandbox);

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddCoins(ValueForLevel(sandbox));
        return null;
    }

    /// <summary>The notes in coins.</summary>
    public int ValueForLevel(SandboxData sandbox) =>
        FixedLevel < 1 ? sandbox.Player!.GetCoinsEquivalent(Value) : Parameters.Current.CoinOfferings[^1].ConvertNotesToCoins(Value, FixedLevel);

    public override List<object?> GetRewardLog() => ["Reward:", "Type=CoinsByNotesValue", "Amount=", Value, "FixedLevel=", FixedLevel];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new CoinsByNoteValueReward { FixedLevel = FixedLevel };
}
