using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Friends;

public static class BorderLook
{
    /// <summary>Colours a company's name on paper. The metals of the borders are pale, so they are darkened there.</summary>
    public static void PaintFor(this Label name, ProfileBorder border, Color? plain = null)
    {
        var (isPlain, metal) = (border.Value is null or ProfileBorder.DefaultString, border.ObjectInfo.Gradient);
        name.Color = isPlain ? plain ?? Palette.Ink : Color.White;
        name.Gradient = isPlain ? null : new TextGradient(Darken(metal.BottomLeft, 0.2f), Darken(metal.BottomLeft, 0.42f));
    }

    private static Color Darken(Color color, float share) => Color.Lerp(color, Color.Black, share);
}
