using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Buttons;

/// <summary>Opens the ruin when it has all that it needs.</summary>
public sealed class UIOverlaySubEntityContainerUnlocker : UIOverlaySubFinishKey<UIOverlayEntityContainer>
{
    public override bool IsComplete => Overlay.IsUnlockedByLevel && Ruin.AllRequirementsMet;

    private EntityContainerData Ruin => Overlay.OverlayData.Data;

    public void OnElementClick()
    {
        if (!IsComplete || Key.IsPending) return;

        // the server's answer takes the ruin away, and this key with it
        Key.IsPending = true;
        Ruin.Sandbox.SendEvent.EntityContainerOpen(Ruin.ID);
    }
}
