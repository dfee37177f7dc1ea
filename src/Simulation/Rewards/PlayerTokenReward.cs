/*
 * Grants tokens of one type. GiveReward adds them to the player directly and passes on whether
 * they were bought, while GiveRewardAsItem only sends an event. The displayed numbers are what the
 * client player's limit leaves, not the configured amount.
 */
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Simulation.Rewards;

/// <summary>Tokens never scale, and the seaport limits how many a player holds.</summary>
public class PlayerTokenReward : Reward<PlayerTokenRewardData>
{
    private PlayerToken Token => new(Value.Amount, Value.TokenType);

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.AddToken(Token, isPurchase);

    /// <summary>
    /// Unlike the plain amounts, this doesn't call GiveReward first; the event alone carries the
    /// tokens.
    /// </summary>
    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        sandbox.SendEvent.ProcessTokens(Token);
        return null;
    }

    /// <summary>
    /// Both casts unbox, so the amount must be stored as an int; a long would throw.
    /// </summary>
    public override void SetRewardAmount(Dictionary<string, object> data) =>
        Value = new() { Amount = (int)data["Value"], TokenType = (PlayerToken.TokenType)data["TokenType"] };

    public override InventoryType GetInventoryType() => InventoryType.ResourceItem;
    /// <summary>
    /// Ignores the modifiers, even when some are set.
    /// </summary>
    public override PlayerTokenRewardData GetValue(bool forceBaseValue, SandboxData sandbox) => Value;

    /// <summary>
    /// Reads the client's player, so it serves the display there. With 10 tokens and room for 4, it
    /// answers true and an amount of 4.
    /// </summary>
    public override bool IsLimited(out PlayerTokenRewardData endValue)
    {
        // A struct copy, so cutting the amount below leaves Value whole.
        endValue = Value;
        if (!PlayerData.Client!.CheckTokenLimit(Value.Amount, Value.TokenType, out var room)) return false;
        endValue.Amount = room;
        return true;
    }

    public override string GetRewardValue(bool doShort) =>
        doShort ? GetRewardValueSingle() : LocalizationHelper.FormatAmount($"+{GetGrantedAmount()}", LocalizedTerms.General.VOYAGE_TOKENS_NAME);
    public override string GetRewardValueSingle() => LocalizationHelper.FormatInt(GetGrantedAmount());
    public override Sprite? GetImage() => ObjectParams.Current.GetTokenSprite(Value.TokenType);
    public override Sprite? GetIcon() => GetImage();
    public override UIAudioTypes GetClip() => UIAudioTypes.GainTokens;

    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();

    /// <summary>Nothing flies: the reward has been granted by then, so this is no place to fail.</summary>
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) { }

    public override List<object?> GetRewardLog() => throw new NotSupportedException();
    /// <summary>
    /// RewardContainer.CreateFrom copies its reward, so a container with tokens can't become an
    /// entry of a player's track.
    /// </summary>
    public override Reward Copy(SandboxData sandbox) => throw new NotSupportedException();

    /// <summary>The amount that the limit leaves of it.</summary>
    private int GetGrantedAmount()
    {
        // The answer can be ignored, since the amount is filled in whether or not the limit cuts
        // it.
        IsLimited(out var granted);
        return granted.Amount;
    }
}
