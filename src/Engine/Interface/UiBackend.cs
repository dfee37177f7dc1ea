using Engine.Interface.Quads;
using Engine.Interface.Typesetting;

namespace Engine.Interface;

/// <summary>All that the toolkit needs of the drawing side. The stand-ins serve tests and servers.</summary>
public static class UiBackend
{
    public static ITypesetter Typesetter
    {
        get;
        set
        {
            field = value;
            Label.ForgetShapes();
        }
    } = new PlainTypesetter();

    /// <summary>Such as "de" or "zh-Hans": decides which shape some characters take. Set it before texts change to the language.</summary>
    public static string Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Label.ForgetShapes();
        }
    } = "en";

    public static IClipboard Clipboard { get; set; } = new PlainClipboard();
    public static IPictures Pictures { get; set; } = new PlainPictures();

    /// <summary>Back to the stand-ins.</summary>
    internal static void Reset() =>
        (Typesetter, Language, Clipboard, Pictures) = (new PlainTypesetter(), "en", new PlainClipboard(), new PlainPictures());
}
