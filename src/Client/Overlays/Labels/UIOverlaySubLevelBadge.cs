/*
 * Writes the overlay's level as a number, only when it has changed; the base label decides
 * visibility.
 */
using Client.Overlays.Elements;
using Engine.Interface;

namespace Client.Overlays.Labels;

public abstract class UIOverlaySubLevelBadge<T> : UIOverlaySubLabel<T> where T : UIOverlayElementBase
{
    public Label LevelLabel = null!;

    /// <summary>
    /// Starts at -1 so that even level 0 is written.
    /// </summary>
    private int _shownLevel = -1;

    public override void Refresh()
    {
        if (_shownLevel == Overlay.Level) return;
        _shownLevel = Overlay.Level;
        LevelLabel.Text = $"{_shownLevel}";
    }
}
