/*
 * Builds the dialog's widgets once, still empty: Create lays out a sheet with a scroll area, a
 * column of heading and paragraph pairs, and a foot with the support key. TryOpen later writes the
 * asked page into the pairs and decides whether the foot shows. The Preview methods open the four
 * pages as samples.
 */
using Client.Diagnostics.Checks;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Services.Pages;

public sealed partial class ReaderDialog
{
    public static ReaderDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, null, "BookOpenVariant");
        var dialog = new ReaderDialog { Title = frame.Title, Area = ScrollArea.Create(frame.Content, spacing: 10), InheritState = true };
        // Makes as many pairs as the longest page has sections, 5 for privacy; help fills 4 and
        // hides the fifth. TryOpen indexes both lists by the count of Headings, so each turn must
        // add one label to each.
        for (var i = 0; i < All.Values.Max(page => page.Sections); i++)
        {
            dialog.Headings.Add(TextStyle.Heading.Write(dialog.Area.Content, alignment: Alignment.LowerLeft).High(i == 0 ? 34 : 48));
            dialog.Paragraphs.Add((TextStyle.Body with { Size = 20 }).WriteLines(dialog.Area.Content));
        }
        // licences have versions
        dialog.Area.Object.Add(new MeantSo { Flaws = Flaw.ForeignDecimal });
        frame.AddKey(Tone.Blue, "Pages/HELP_SUPPORT_KEY", "EmailOutline").Calling(dialog.OnSupportClicked);
        dialog.Foot = frame.Foot.Object;
        return frame.Dress(dialog);
    }

    [Preview("page-privacy")] private static void ShowPrivacy() => Sample.Screen<ReaderDialog>().TryOpen(PageAddress.Privacy);
    [Preview("page-help")] private static void ShowHelp() => Sample.Screen<ReaderDialog>().TryOpen(PageAddress.Help);
    [Preview("page-community")] private static void ShowCommunity() => Sample.Screen<ReaderDialog>().TryOpen(PageAddress.Community);
    [Preview("page-about")] private static void ShowAbout() => Sample.Screen<ReaderDialog>().TryOpen(PageAddress.About);
}
