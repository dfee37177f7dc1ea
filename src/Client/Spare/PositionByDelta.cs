using Client.Interface.Controls;
using Engine.Interface;

namespace Client.Spare;

/// <summary>Its upper anchor follows two animated shares.</summary>
public sealed class PositionByDelta : ParticleMover
{
    public float TEST_DeltaX, TEST_DeltaY;

    protected override void OnFrame() => Get<UiRect>()!.AnchorMax = new(TEST_DeltaX, TEST_DeltaY);
}
