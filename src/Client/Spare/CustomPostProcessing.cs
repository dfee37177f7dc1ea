using Engine.Drawing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Chooses by what the edges in the finished picture are found that want smoothing.</summary>
public sealed class CustomPostProcessing : Component
{
    private const string Green = "LUMINANCE_GREEN";

    /// <summary>Every program that draws the world calculates the brightness and leaves it in alpha, so the first and the last come to the same.</summary>
    public enum LuminanceMode { Alpha, Green, Calculate }

    public LuminanceMode LuminanceSource { get; set; }

    protected override void OnFrame() => Shading.Switch(Green, LuminanceSource == LuminanceMode.Green);
    protected override void OnDisabled() => Shading.Switch(Green, false);
}
