using Simulation.Inventories;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Rewards;

/// <summary>Tokens never scale, and the seaport limits how many a player holds.</summary>
public class PlayerTokenReward : Reward<PlayerTokenRewardData>
{
    private PlayerToken Token => new(Value.Amount, Value.TokenType);

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.AddToken(Token, isPurchase);

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        sandbox.SendEvent.ProcessTokens(Token);
        return null;
    }

    public override void SetRewardAmount(Dictionary<string, object> data) =>
        Value = new() { Amount = (int)data["Value"], TokenType = (PlayerToken.TokenType)data["TokenType"] };

    public override InventoryType GetInventoryType() => InventoryType.ResourceItem;
    public override PlayerTokenRewardData GetValue(bool forceBaseValue, SandboxData sandbox) => Value;

    public override bool IsLimited(out PlayerTokenRewardData endValue)
    {
        endValue = Value;
        if (!PlayerData.Client!.CheckTokenLimit(Value.Amount, Value.TokenType, out var room)) return false;
        endValue.Amount = room;
        return true;
    }

    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();
    public override List<object?> GetRewardLog() => throw new NotSupportedException();
    public override Reward Copy(SandboxData sandbox) => throw new NotSupportedException();
}
