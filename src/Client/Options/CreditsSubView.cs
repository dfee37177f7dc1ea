/*
 * Builds a scrolling sheet with a heading and a text for each section of the credits, and leaves
 * closing to the caller's action.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Options;

/// <summary>Names those who have made the game, and their tools.</summary>
public sealed class CreditsSubView : UIDialog
{
    private const int Sections = 3;

    public static CreditsSubView Create(Spot parent, Action close)
    {
        var frame = Frame.Sheet(parent, "Options/CREDITS", "Heart", width: 760);
        var text = ScrollArea.Create(frame.Content).Content;
        // The number becomes part of the term, so sections start at 1: the second reads
        // CREDITS_2_HEAD and CREDITS_2_TEXT. Raising Sections takes both terms for the new number.
        for (var section = 1; section <= Sections; section++)
        {
            TextStyle.Heading.Write(text, $"Options/CREDITS_{section}_HEAD", Alignment.LowerCenter).High(44);
            TextStyle.Sentence.WriteLines(text, $"Options/CREDITS_{section}_TEXT", Alignment.UpperCenter);
        }
        var view = frame.Dress(new CreditsSubView());
        // Drops the handlers that the key has so far, so that a tap runs only close. It must come
        // before Calling, or close would be dropped too.
        frame.CloseKey!.Clicked.Clear();
        frame.CloseKey.Calling(close);
        return view;
    }

    [Preview("options-credits")] private static void ShowSample() => Sample.Screen<CreditsSubView>().Show();
}
