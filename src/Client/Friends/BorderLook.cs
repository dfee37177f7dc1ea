using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Friends;

public static class BorderLook
{
    /// <summary>Colours a company's name on paper. The metals of the borders are pale, so they need an edge there.</summary>
    public static void PaintFor(this Label name, ProfileBorder border, Color? plain = null)
    {
        name.Gradient = border.ObjectInfo.Gradient;
        if (border == ProfileBorder.Default || border.Value is null) (name.Color, name.EdgeWidth) = (plain ?? Palette.Ink, 0);
        else name.Edged();
    }
}
