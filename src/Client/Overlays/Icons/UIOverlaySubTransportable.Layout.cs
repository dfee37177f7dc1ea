using Client.Widgets;
using Engine.Interface;

namespace Client.Overlays.Icons;

public partial class UIOverlaySubTransportable
{
    /// <summary>A tile with the picture alone.</summary>
    public static UIOverlaySubTransportable Create(Spot parent, float size) => CreateMini(parent, new UIOverlaySubTransportable(), size);

    protected static T CreateMini<T>(Spot parent, T icon, float size = Tile.MiniSize) where T : UIOverlaySubTransportable
    {
        var body = CreateBody(parent, icon, size);
        icon.TransportableIconImage = Tile.Create(body, size).Centered(size, size).Picture;
        return body.Object.Add(icon);
    }

    /// <summary>Makes the body, which takes the clicks and grows under the pointer; the look inside it is free to pulse.</summary>
    protected static UiRect CreateBody(Spot parent, UIOverlaySubTransportable icon, float size)
    {
        var body = Part.Box(parent, "icon").Sized(size, size);
        body.Clickable(icon.OnClick, OverlayLayout.Growth);
        return body;
    }
}
