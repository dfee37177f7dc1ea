/*
 * Builds the language list: a sheet with a grid of empty rows, each a key with a hidden check
 * mark. The rows get their languages later, when the menu's Show fills them.
 */
using Client.Interface.Dialogs;
using Client.Localization;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Options;

public sealed partial class LanguageSelectorMenu
{
    /// <summary>
    /// A fixed number of rows is built once; Show hides those it doesn't need.
    /// </summary>
    private const int Rows = 12;

    public static LanguageSelectorMenu Create(Spot parent, Action close)
    {
        var frame = Frame.Sheet(parent, "UI/LANGUAGE_BUTTON_TEXT", "Translate", width: 720);
        var grid = Part.Add<GridLayout>(frame.Content, "languages");
        (grid.CellSize, grid.Spacing) = (new(326, 68), new(14, 14));
        var menu = frame.Dress(new LanguageSelectorMenu { LanguageElements = [.. Enumerable.Range(0, Rows).Select(_ => CreateRow(grid))] });
        // The frame's own click action is removed first, so that a click runs only the caller's
        // close action.
        frame.CloseKey!.Clicked.Clear();
        frame.CloseKey.Calling(close);
        return menu;
    }

    private static LanguageSelectorElement CreateRow(Spot grid)
    {
        var key = Key.Create(grid, Tone.Blue);
        var mark = Part.Sign(key, "CheckBold", Tone.Orange).At(Alignment.MiddleLeft, 18, 0, 32, 32).Hidden();
        mark.Object.Add(new ChoiceMark { Key = key });
        var row = key.Object.Add(new LanguageSelectorElement { LanguageName = key.Caption, SelectedGo = mark.Object });
        // Bound last, because the key needs the row and the row needs the key's caption and mark.
        key.Calling(row.OnElementTapped);
        return row;
    }

    [Preview("options-languages")] private static void ShowSample() => Sample.Screen<LanguageSelectorMenu>().Show();
}
