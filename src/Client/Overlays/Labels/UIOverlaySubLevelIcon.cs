using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>The picture of a selected thing at its level.</summary>
public abstract class UIOverlaySubLevelIcon<T> : UIOverlaySubElement<T> where T : UIOverlayElementBase
{
    public Image LevelImage = null!;

    /// <summary>None beyond the last level that has one.</summary>
    public abstract Sprite? GetLevelSprite(int level);

    public override void Refresh() => LevelImage.Sprite = GetLevelSprite(Overlay.Level);
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;
}
