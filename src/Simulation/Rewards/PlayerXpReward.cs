/*
 * Adds experience to the player. GiveReward books it on the end that runs it, and GiveRewardAsItem
 * books it and then sends the amount to the server. It has no card, shop resource or claim icon,
 * so those are None, and the members for keeping it as an item throw.
 */
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using Simulation.Sounds;

namespace Simulation.Rewards;

/// <summary>Experience can neither be kept for later nor fly across the screen.</summary>
public class PlayerXpReward : AmountReward
{
    public override string NameOfMany => LocalizedTerms.General.PLAYER_XP_TEXT;
    protected override Parameters.InAppProduct.IAPType Resource => Parameters.InAppProduct.IAPType.None;
    protected override CardType Card => CardType.None;
    protected override IconNames ClaimIcon => IconNames.None;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Experience += Value;

    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        // The flag has no effect here, because GiveReward for experience doesn't read it.
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddExperience(Value);
        return null;
    }

    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    /// <summary>
    /// Throws instead of answering, so callers have to sort out experience before they ask where a
    /// reward may go.
    /// </summary>
    public override bool IsInstantReward() => throw new NotSupportedException();

    /// <summary>Nothing flies: the reward has been granted by then, so this is no place to fail.</summary>
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) { }

    /// <summary>
    /// The long form puts the number before the name, as in "+ 50" and then the term for
    /// experience; the short form is left to the base class.
    /// </summary>
    public override string GetRewardValue(bool doShort) => doShort ? base.GetRewardValue(true) : LocalizationHelper.FormatAmount($"+ {Value}", NameOfMany);
    public override Sprite? GetImage() => ObjectParams.Current.GetRewardSprite(Parameters.PlayerRewardType.PlayerXP);
    public override Sprite? GetIcon() => GetImage();
    public override UIAudioTypes GetClip() => UIAudioTypes.GainPlayerXp;
    public override List<object?> GetRewardLog() => ["Reward:", "Type=PlayerXP", " Amount=", Value];

    /// <summary>
    /// Here the modifiers differ in kind: a level modifier adds experience for the level, a
    /// multiplier scales the value.
    /// </summary>
    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new PlayerXpReward();
}
