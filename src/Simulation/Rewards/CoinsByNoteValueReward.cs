using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

/// <summary>Coins worth an amount of notes, so that the reward keeps up with the player.</summary>
public class CoinsByNoteValueReward : AmountReward
{
    /// <summary>The player level whose rate counts; below 1 the player's own.</summary>
    public int FixedLevel;

    protected override int ShownAmount => SandboxData.Client is { Player: not null } sandbox ? ValueForLevel(sandbox) : Value;
    public override string NameOfMany => LocalizedTerms.General.TYPE_COINS_PLURAL;
    protected override IAPType Resource => IAPType.SC;
    protected override CardType Card => CardType.SC;
    protected override IconNames ClaimIcon => IconNames.CoinStack;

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

    /// <summary>Shows the coins that the notes are worth now, also for a fixed level.</summary>
    public override Sprite? GetImage() => ObjectParams.Current.GetResourceSprite(Resource, PlayerData.Client?.GetCoinsEquivalent(Value) ?? Value);

    public override string GetRewardValueSingle() => LocalizationHelper.FormatBigLong(ShownAmount, CoinsReward.ShortFromDigits);
    public override List<object?> GetRewardLog() => ["Reward:", "Type=CoinsByNotesValue", "Amount=", Value, "FixedLevel=", FixedLevel];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new CoinsByNoteValueReward { FixedLevel = FixedLevel };
}
