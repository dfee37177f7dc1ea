/*
 * Builds a sheet of fixed text: Create adds the paragraphs one below the other and a key that
 * closes the dialog, and AddParagraph lays out a picture and a text for each. Nothing is filled in
 * later, so there is no data to set before showing it.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances;

/// <summary>Explains what alliances are good for.</summary>
public sealed class UIAlliancesInfoDialog : AllianceSheet
{
    public static UIAlliancesInfoDialog Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesInfoDialog(), "Event/INFORMATION_TEXT", "HelpCircle");
        sheet.AddParagraph("Handshake/teal", "Alliance/ALLIANCE_INFORMATION_TEXT_1");
        sheet.AddParagraph("ClipboardCheck/blue", "Alliance/ALLIANCE_INFORMATION_TEXT_2");
        sheet.AddParagraph("Gift/pink", "Alliance/ALLIANCE_INFORMATION_TEXT_3");
        sheet.AddParagraph("RocketLaunch/orange", "Alliance/ALLIANCE_INFORMATION_TEXT_4");
        sheet.AddParagraph("TrophyVariant/gold", "Alliance/ALLIANCE_INFORMATION_TEXT_5");
        sheet.AddMainKey("General/OK_TEXT").Calling(CloseDialog);
        return sheet;
    }

    private void AddParagraph(string sign, Term text)
    {
        var line = Part.Box(this, "paragraph").High(76);
        Part.Picture(line, $"solid/{sign}").At(Alignment.MiddleLeft, 6, 0, 68, 68);
        // The picture ends at 6 + 68 = 74, so a text starting at 92 stays 18 clear of it.
        TextStyle.Sentence.WriteLines(line, text, Alignment.MiddleLeft).Filling(left: 92);
    }
}
