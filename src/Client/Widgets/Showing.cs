using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Short words for the things that screens do to their parts all the time.</summary>
public static class Showing
{
    /// <summary>Writes the words, and writes them anew when the language changes. Setting the label's text ends that.</summary>
    public static Label Say(this Label label, Term? term)
    {
        label.Object.GetOrAdd<TermLabel>().Show(term);
        return label;
    }

    /// <summary>Shows or hides the whole object that a part sits on.</summary>
    public static void SetActive(this Component part, bool active) => part.Object.SetActive(active);

    /// <summary>Hides a new part until the screen shows it.</summary>
    public static T Hidden<T>(this T part) where T : Component
    {
        part.Object.SetActive(false);
        return part;
    }

    /// <summary>Names a part that no field holds, or one that is looked for by its name.</summary>
    public static T Named<T>(this T part, string name) where T : Component
    {
        part.Object.Name = name;
        return part;
    }

    /// <summary>Makes a button of any part. It sounds when pressed, and grows under the pointer: things on the map by 0.08, rows hardly at all.</summary>
    public static Button Clickable(this Component part, Action? clicked = null, float growth = 0.03f)
    {
        (part.Get<Graphic>() ?? part.Object.Add<Touchable>()).TakesHits = true;
        var button = part.Object.Add<Button>();
        part.Object.Add<PressSound>();
        if (growth > 0) button.StateChanged.Bind(part.Object.Add(new HoverGrowth { Growth = growth }).Follow);
        if (clicked is not null) button.Clicked.Bind(clicked);
        return button;
    }

    /// <summary>Round its pivot, for as long as it's shown.</summary>
    public static T Turning<T>(this T part, float degreesPerSecond) where T : Component
    {
        part.Object.Add(new Whirl { DegreesPerSecond = degreesPerSecond });
        return part;
    }

    public static T Tinted<T>(this T graphic, Color color) where T : Graphic
    {
        graphic.Color = color;
        return graphic;
    }

    /// <summary>White with an edge, for writing on a colour or over the map.</summary>
    public static Label Edged(this Label label, Tone tone = Tone.Navy)
    {
        (label.Color, label.EdgeWidth, label.EdgeColor) = (Color.White, MathF.Max(1.4f, label.FontSize / 12), Palette.EdgeOn(tone));
        return label;
    }

    /// <summary>Lets a label show what a player wrote: nothing in it acts as a tag, and a text that is too long ends in dots.</summary>
    public static Label ForPlayerText(this Label label)
    {
        (label.ReadsTags, label.Overflow) = (false, Overflow.Ellipsis);
        return label;
    }
}
