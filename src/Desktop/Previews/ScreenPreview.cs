using Client.Gallery;
using Desktop.Previews.Country;
using Engine.Application;

namespace Desktop.Previews;

/// <summary>A whole screen of the game over the living map, to judge both together.</summary>
internal static class ScreenPreview
{
    [Preview("screen")]
    public static void Open()
    {
        CountryPreview.Open();
        WidgetGallery.Open(0);
    }
}
