using Simulation;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Places;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Placement.Products;

/// <summary>A kind of building of which a company may have only so many. At the limit its card sells the next step, if there is one.</summary>
public abstract class LimitedBuildProduct : BuildProduct
{
    public override string Description => $"{Texts.Translate(DescriptionTerm)}\n{GetBuildLimitString()}\n";

    /// <summary>Buildings that stand already are no news, so asking raises the stored count to them.</summary>
    public override int ObjectCheckedCount
    {
        get
        {
            var tag = SandboxEventProcessor.GetCheckKey(CheckEvent, new() { WarehouseID = ID });
            var stored = World.GetTagProductNotificationCount(tag);
            return stored < ObjectCount ? World.SetTagProductNotificationValue(tag, ObjectCount) : stored;
        }
    }

    protected abstract string DescriptionTerm { get; }

    /// <summary>Tells the server that the player has seen the card's badge.</summary>
    protected abstract SimulatonDataPacketTypes CheckEvent { get; }

    public override int GetCardCost() => GetIsBuildLimitReached() ? GetNextUnlockCost() : GetBaseLevelCost();

    protected override void OnTapped()
    {
        if (GetIsBuildLimitReached())
        {
            UnlockNextLimitLevel();
            return;
        }

        var building = GetBuilding();
        SendCheck(new() { ObjectCount = ObjectCheckedCount, CurrentLimit = CurrentLimit });
        StartPlacing(building);
    }

    public virtual void UnlockNextLimitLevel() { }

    protected abstract AnyBuildingRewardData GetBuilding();
    protected abstract void SendCheck(CheckBuildingParam seen);

    /// <param name="order">Sends a step's number and its price.</param>
    protected void BuyRoom(Action<int, int> order)
    {
        var steps = GetStepsToRoom();
        if (steps.Count == 0 || !Player.TryPayNotes(GetNextUnlockCost(), "")) return;

        Presenters.Orders.Placed(Order.BuildingLimit, ID);
        foreach (var step in steps) order(step.Level, step.UnlockHardCurrencyCost);
        Presenters.Sounds.Play(UIAudioTypes.PurchaseUnlockLevel);
    }
}
