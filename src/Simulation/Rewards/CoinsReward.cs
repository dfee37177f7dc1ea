using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using Simulation.Sounds;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

public class CoinsReward : AmountReward
{
    /// <summary>From ten thousand on, a card shows coins in short.</summary>
    internal const int ShortFromDigits = 4;

    public override string NameOfMany => LocalizedTerms.General.TYPE_COINS_PLURAL;
    protected override IAPType Resource => IAPType.SC;
    protected override CardType Card => CardType.SC;
    protected override IconNames ClaimIcon => IconNames.CoinStack;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Coins += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddCoins(Value);
        return null;
    }

    public override string GetRewardValueSingle() => LocalizationHelper.FormatBigLong(Value, ShortFromDigits);
    public override UIAudioTypes GetClip() => UIAudioTypes.GainCoins;
    public override List<object?> GetRewardLog() => ["Reward:", "Type=Coins", "Amount=", Value];

    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new CoinsReward();
}
