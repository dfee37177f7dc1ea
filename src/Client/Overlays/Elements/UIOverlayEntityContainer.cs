/*
 * Overlay of an entity container, placed 8 units above it. Having context and being shown by
 * SetVisibilityActive both need an unlocked area. Refresh also renews the request icons, and the
 * related cargo is that of requests still open.
 */
using Client.Overlays.Icons;
using Client.Views.Harbour;
using Simulation.Configuration;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

/// <summary>Over the ruin that becomes a seaport.</summary>
public sealed class UIOverlayEntityContainer : UIOverlayPlace<EntityContainer>
{
    public Vector3 OverlayOffset = new(0, 8, 0);

    public override Vector3 WorldPosition => OverlayData.WorldPosition + OverlayOffset;
    /// <summary>
    /// Replaces the facility's own level, which UIOverlayPlace would report.
    /// </summary>
    public override int Level => 0;
    public override int LevelUnlock => OverlayData.Data.TypeInfo.UnlockPlayerLevel;
    /// <summary>
    /// False while there is no client player.
    /// </summary>
    public override bool IsUnlockedByLevel => PlayerData.Client is { } player && OverlayData.Data.IsUnlocked(player);

    public override bool HasContext() => IsAreaUnlocked && base.HasContext();
    public override void SetVisibilityActive(bool isActive) => UpdateSubElements(isActive && IsAreaUnlocked);
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.EntityContainer;

    public override void Refresh()
    {
        base.Refresh();
        // Parts that are not request handlers become null in the cast and are skipped.
        foreach (var part in OverlaySubElements) (part as UIOverlaySubRequestHandlerEntityContainer)?.RefreshRequests();
    }

    protected override IEnumerable<Parameters.TransportableInfo> GetRelatedCargo() => GetCargoOfOpenRequests();
}
