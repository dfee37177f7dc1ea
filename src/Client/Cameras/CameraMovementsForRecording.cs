using Engine.Scenes;

namespace Client.Cameras;

/// <summary>Starts a chain of flights, for whoever makes a film of the game.</summary>
public sealed class CameraMovementsForRecording : Component
{
    [Optional] public CameraAnimationScript? First;

    public void ButtonClicked() => StartSequence();
    public void StartSequence() => First?.Startsequence();
}
