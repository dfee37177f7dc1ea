/*
 * Creates the indicators' area on the screen, one hidden indicator element in it and a look for
 * each style. Looks differ in colour and size, and the kinds that share a look here are Default
 * with Request.
 */
using Client.Widgets;

namespace Client.Overlays.Indicators;

public sealed partial class IndicatorManager
{
    [Screen(ScreenOrder.Indicators)]
    public static IndicatorManager Create(Spot parent)
    {
        // clear of the counters and keys along the edges
        var room = Part.Box(parent, "indicators").Filling(130, 112, 130, 130);
        StyleSetting wanted = CreateStyle(Tone.Blue, 84), offered = CreateStyle(Tone.Green, 84);
        return room.Object.Add(new IndicatorManager
        {
            Element = IndicatorElement.Create(room),
            Default = wanted,
            Request = wanted,
            RequestFacility = CreateStyle(Tone.Orange, 76),
            RequestEntityContainer = CreateStyle(Tone.Gold, 76),
            RequestShip = CreateStyle(Tone.Teal, 76),
            Export = offered,
            Ingredient = CreateStyle(Tone.Orange, 72),
            Stored = CreateStyle(Tone.Purple, 72),
        });
    }

    /// <summary>
    /// The tone's text is part of the picture's name, so a new tone needs a knob picture to match.
    /// </summary>
    private static StyleSetting CreateStyle(Tone tone, float size) => new() { Background = new($"knob/{tone}"), Size = new(size, size) };
}
