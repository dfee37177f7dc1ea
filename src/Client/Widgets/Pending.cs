using Engine.Interface;

namespace Client.Widgets;

/// <summary>Says that an answer is on its way. For a key, see <see cref="Key.IsPending"/>.</summary>
public static class Pending
{
    /// <summary>Covers a page's content and takes its clicks; hidden at first.</summary>
    public static Image Create(Spot page)
    {
        var cover = Part.Plate(page, "mist").Filling().Free().Hidden();
        Spinner.Create(cover).Centered(84, 84).Tinted(Palette.Of(Tone.Blue));
        return cover;
    }
}
