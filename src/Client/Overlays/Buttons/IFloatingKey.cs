namespace Client.Overlays.Buttons;

/// <summary>A key that all overlays share. It stands on whatever part asked for it last, and goes with each new selection.</summary>
public interface IFloatingKey
{
    void Hide();
    void UpdatePosition();
    void HandleScaling(float relativeZoom);
}
