using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Samples;

/// <summary>What a preview needs to open one screen alone: no server, no land.</summary>
public static partial class Sample
{
    private static Image? _backdrop;

    /// <summary>Plain grass behind the screens, unless there's a map.</summary>
    public static void Backdrop()
    {
        InlinePictures.Register();
        TemplateBook.Register();
        if (Camera.All.Count > 0 || _backdrop.IsAlive()) return;

        var canvas = new SceneObject("backdrop");
        canvas.Add<UiRect>();
        canvas.Add(new UiCanvas { Order = -1 });
        _backdrop = Part.Panel(canvas, "white").Filling().Tinted(new Color32(0x7D, 0xC1, 0x59));
    }
}
