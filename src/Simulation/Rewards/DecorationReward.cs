/*
 * Represents a decoration known only by its type name, which serves as the key to its look, its
 * localized name and its picture. A direct grant numbers a copy of the value and sends it as an
 * event, whereas GiveRewardAsItem grants nothing and only hands back a building description to
 * place. Modifiers go through GetValue, and Copy freezes their result for one player.
 */
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Sounds;

namespace Simulation.Rewards;

/// <summary>A decoration that waits at the headquarters until the player places it.</summary>
public class DecorationReward : Reward<DecorationRewardData>
{
    public override bool AllowScaling => false;
    public override bool IsMultiScalable => false;

    /// <summary>
    /// Null when no entry has this type; the name is then empty and the picture null.
    /// </summary>
    private ObjectParams.PlaceableBuildingInfo? Look => ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == Value.Type);

    /// <summary>The client numbers the decoration, so the server waits for its event.</summary>
    public override void GiveReward(SandboxData sandbox, bool isPurchase)
    {
        // a copy: the same reward of the catalog is given many times
        var grant = Value;
        // Numbering must come first: SendRewardToServer sends nothing while the creation
        // parameters are null, which is also how the server's own call stays silent.
        grant.Reward(sandbox);
        grant.SendRewardToServer(sandbox);
    }

    public override object? GiveRewardAsItem(SandboxData sandbox) => Value.AnyData;
    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) => Presenters.Rewards.DecorationClaimed(sourceTransform, GetImage());
    public override string GetRewardValue(bool doShort) => Look is { } look ? LocalizationHelper.GetLocalizedName(look) : "";
    public override Sprite? GetImage() => Look?.Sprite;
    public override Sprite? GetIcon() => GetImage();
    public override UIAudioTypes GetClip() => UIAudioTypes.GainDecoration;
    /// <summary>
    /// A missing key throws, while a value that is not a string leaves Type null.
    /// </summary>
    public override void SetRewardAmount(Dictionary<string, object> data) => Value = new() { Type = data["DecorationType"] as string };
    public override InventoryType GetInventoryType() => InventoryType.DataItem;

    /// <summary>
    /// Every modifier starts from this same reward and the last answer counts, so results don't
    /// build on each other.
    /// </summary>
    public override DecorationRewardData GetValue(bool forceBaseValue, SandboxData sandbox) =>
        forceBaseValue || Scalers.Count == 0 ? Value : Scalers.ConvertAll(scaler => scaler.Object.Scale(this, sandbox))[^1];

    public override Reward Copy(SandboxData sandbox) => new DecorationReward { Value = GetValue(false, sandbox) };
    public override List<object?> GetRewardLog() => ["Reward:", "Type=", "Decoration", "Name=", Value.Type];
}
