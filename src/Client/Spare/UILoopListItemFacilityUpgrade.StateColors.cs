using Client.Widgets;
using Engine.Pictures;

namespace Client.Spare;

public sealed partial class UILoopListItemFacilityUpgrade
{
    /// <summary>How a level looks while it is reached, next or still to come.</summary>
    private sealed record StateColors(Sprite BackgroundSprite, Color StarColor, Color NameColor, Color ValueColor, Color BackgroundColor)
    {
        /// <param name="plate">Its paper.</param>
        /// <param name="tone">The tone of its values and its link.</param>
        /// <param name="isPale">Star and names stand back.</param>
        public static StateColors Of(string plate, Tone tone, bool isPale = false) => new(
            new(plate), Color.White.WithAlpha(isPale ? 0.6f : 1), isPale ? Palette.SoftInk : Palette.Ink, Palette.EdgeOn(tone), Palette.Of(tone));
    }
}
