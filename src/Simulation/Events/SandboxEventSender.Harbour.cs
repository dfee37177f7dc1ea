using Simulation.Harbour;
using Simulation.Places;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>What concerns the seaport, its ships, and the ruin that it once was.</summary>
public partial class SandboxEventSender
{
    private readonly SandboxEventProcessor _processor = new(sandbox);

    public void TradeDealRequestGenerate(SeaportData seaport, int index, bool isPurchase, bool isReward) { }
    public void TradeDealRegenerate(SeaportData seaport, int index) { }
    public void TradeDealAccept(int seaportID, int shipID, int slotIndex, int dockIndex) => _processor.TradeDealAccept(seaportID, shipID, slotIndex, dockIndex);
    public void VoyageClaimRewards(int seaportID, int index) => _processor.SeaportSlotClaim(seaportID, index);
    public void VoyageAbort(int seaportID, int index) => _processor.VoyageAbort(seaportID, index);
    public void CreateCaptainLog(int shipID, Timestamp timestamp, string msg) => _processor.CreateCaptainLog(shipID, timestamp, msg);

    public void EntityContainerPayRequirement(EntityContainerData container)
    {
        if (Sandbox.Player?.TryPayPrice(container.RequiredPrice, () => EntityContainerPayRequirement(container)) != true) return;
        container.RequiredPrice = container.RequiredPrice with { Amount = 0 };
        Presenters.Sounds.Play(UIAudioTypes.PaySeaportRequirement);
        Presenters.Entities.OverlayChanged(container, visibility: true);
    }

    public void EntityContainerSeaportOpen(EntityContainerData container)
    {
        var seaportID = Sandbox.AllocateUniqueNodeID();
        _processor.SeaportCreate(new() { ID = seaportID, Level = 1, Position = container.Position, Rotation = container.Angles, Type = container.TypeInfo.TargetType });
        _processor.TransferRoad(container.ID, seaportID);
        _processor.EntityContainerDestroy(container.ID);
    }
}
